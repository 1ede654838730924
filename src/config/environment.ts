import { isBrowser } from '@/platform/operatingSystem';

/**
 * Where the servers are. Without settings these are the local ones: a browser reaches them through the app's own
 * origin. Another deployment sets `EXPO_PUBLIC_SERVERS`, or single addresses and keys, when the app is built.
 */
const servers =
  process.env.EXPO_PUBLIC_SERVERS ?? (isBrowser ? absolute('/backend') : 'http://localhost:4000');

/** Readers take addresses apart and refuse what isn't http, so a path alone won't do. */
function absolute(path: string): string {
  return new Request(path).url;
}

const addresses: string[] = [];

/** A release must reach it by https. */
function address<Address extends string | undefined>(chosen: Address): Address {
  if (chosen) addresses.push(chosen);
  return chosen;
}

export const SERVER_GATEWAY = address(process.env.EXPO_PUBLIC_SERVER_GATEWAY ?? `${servers}/graphql`);

/** Without a slash at the end; its clients add "/api". */
export const SDK_SERVER = address(process.env.EXPO_PUBLIC_SDK_SERVER ?? `${servers}/sdk`);

/** With a slash at the end; its clients add "api/v5". */
export const SERVER_CORE_1_API = address(
  process.env.EXPO_PUBLIC_SERVER_CORE_1_API ?? `${servers}/server-core/`,
);

/** Takes the snapshots of the phone's metrics; the name of a bucket follows it, after a slash. */
export const OBJECT_STORAGE_URL = address(process.env.EXPO_PUBLIC_OBJECT_STORAGE_URL ?? `${servers}/storage`);

export const HOME_DEVICE_INVENTORY_API = address(
  process.env.EXPO_PUBLIC_HOME_DEVICE_INVENTORY_API ?? `${servers}/inventory`,
);

/** The origin of the web page that shows the inventory in a frame; without one, no page is listened to. */
export const INVENTORY_HOST_ORIGIN: string = process.env.EXPO_PUBLIC_INVENTORY_HOST_ORIGIN ?? '';

/** The inventory's REST client, for development: its default address; "Y" marks requests, or answers them from samples. */
export const MIDDLEWARE_API = process.env.EXPO_PUBLIC_MIDDLEWARE_API ?? '';
export const DEVMODE = process.env.EXPO_PUBLIC_DEVMODE ?? '';
export const MOCK_ENABLED = process.env.EXPO_PUBLIC_MOCK_ENABLED ?? '';

export const STATIC_ASSETS_BASE_URL = address(
  process.env.EXPO_PUBLIC_STATIC_ASSETS_BASE_URL ?? `${servers}/assets`,
);

export const RESET_PASSWORD_URL = address(
  process.env.EXPO_PUBLIC_RESET_PASSWORD_URL ?? `${servers}/pages/signin/forgot-password/`,
);

export const OKTA_CLIENT_ID = process.env.EXPO_PUBLIC_OKTA_CLIENT_ID ?? '0oaLocalDevelopment0';
export const OKTA_REDIRECT_URI =
  process.env.EXPO_PUBLIC_OKTA_REDIRECT_URI ?? 'account.quenby.example:/callback';
export const OKTA_END_SESSION_REDIRECT_URI =
  process.env.EXPO_PUBLIC_OKTA_END_SESSION_REDIRECT_URI ?? 'account.quenby.example:/logout';
/** The issuer, too. */
export const OKTA_DISCOVERY_URI = address(
  process.env.EXPO_PUBLIC_OKTA_DISCOVERY_URI ?? `${servers}/oauth2/default`,
);
export const OKTA_SAML_POST_URI = address(
  process.env.EXPO_PUBLIC_OKTA_SAML_POST_URI ?? `${servers}/sso/saml2`,
);

export const QB_SDK_TEST_MODE = process.env.EXPO_PUBLIC_QB_SDK_TEST_MODE === 'true';
export const QB_HARDWARE_TESTS_API = process.env.EXPO_PUBLIC_QB_HARDWARE_TESTS_API ?? 'local-hardware-tests';

/** With which the developer screen locks the phone. */
export const DEVELOPER_TEST_PIN = process.env.EXPO_PUBLIC_DEVELOPER_TEST_PIN ?? '8063';
/** The claims site on which developers try the in-app browser; without a slash at the end. */
export const DEVELOPER_CLAIMS_SITE =
  process.env.EXPO_PUBLIC_DEVELOPER_CLAIMS_SITE ?? 'https://claims.quenby.example';

/** No update prompt is shown, whatever the server says. */
export const IGNORE_APP_UPDATE = process.env.EXPO_PUBLIC_IGNORE_APP_UPDATE === 'true';

export { DYNAMIC_LINK_HOSTS } from './dynamicLinkHosts';

/** Shown as it is, and called, by users who can't log in. */
export const TECH_SUPPORT_PHONE_NUMBER =
  process.env.EXPO_PUBLIC_TECH_SUPPORT_PHONE_NUMBER ?? '1-800-555-0144';

/** Where customers with the screen-repair service file their claims. */
export const SCREEN_REPAIR_PHONE_NUMBER =
  process.env.EXPO_PUBLIC_SCREEN_REPAIR_PHONE_NUMBER ?? '1-800-555-0145';

/** Holds the policy documents of customers with service bundles; without a slash at the end. */
export const POLICY_OFFERS_URL = address(
  process.env.EXPO_PUBLIC_POLICY_OFFERS_URL ?? `${servers}/pages/articles`,
);

/** Knows whether live help is staffed; without a slash at the end. */
export const AVAILABILITY_SERVICE_URL = address(
  process.env.EXPO_PUBLIC_AVAILABILITY_SERVICE_URL ?? `${servers}/availability`,
);

/** The trade-in tenant's own pages; their links do nothing while these are absent. */
export const BRELVIN_TERMS_URL = address(process.env.EXPO_PUBLIC_BRELVIN_TERMS_URL);
export const BRELVIN_PRIVACY_URL = address(process.env.EXPO_PUBLIC_BRELVIN_PRIVACY_URL);

/** The web pages of the tenants and their partners; with a slash at the end. */
export const WEB_PAGES_URL = address(process.env.EXPO_PUBLIC_WEB_PAGES_URL ?? `${servers}/pages/articles/`);
/** The coverage documents of carriers that have no site of their own. */
export const DEFAULT_COVERAGE_DOCUMENTS_URL = `${WEB_PAGES_URL}coverage`;

export const FIND_MY_APP_LINK = process.env.EXPO_PUBLIC_FIND_MY_APP_LINK ?? 'findmy://';
export const FIND_MY_PHONE_APP_LINK = process.env.EXPO_PUBLIC_FIND_MY_PHONE_APP_LINK ?? 'fmip1://';
export const FIND_MY_STORE_URL =
  process.env.EXPO_PUBLIC_FIND_MY_STORE_URL ?? 'https://appstore.example/find-my';
export const FIND_MY_DEVICE_WEB_URL = address(
  process.env.EXPO_PUBLIC_FIND_MY_DEVICE_WEB_URL ?? `${WEB_PAGES_URL}find-my-device`,
);
export const TURN_OFF_FIND_MY_URL = address(
  process.env.EXPO_PUBLIC_TURN_OFF_FIND_MY_URL ?? `${WEB_PAGES_URL}turn-off-find-my`,
);
/** The home edition's web site; without a slash at the end. */
export const HOME_WEBSITE_URL = address(
  process.env.EXPO_PUBLIC_HOME_WEBSITE_URL ?? `${servers}/pages/articles`,
);
/** Where the owner of an iPad looks up its IMEI. */
export const IPAD_ACCOUNT_URL = address(
  process.env.EXPO_PUBLIC_IPAD_ACCOUNT_URL ?? 'https://appleid.apple.com',
);
/** A release names its video; the local servers have a page in its place. */
export const SCREEN_TEST_TUTORIAL_URL = address(
  process.env.EXPO_PUBLIC_SCREEN_TEST_TUTORIAL_URL ?? `${WEB_PAGES_URL}screen-test`,
);
/** The store finders of the two repair partners. */
export const REPAIR_CHAIN_STORES_URL = address(
  process.env.EXPO_PUBLIC_REPAIR_CHAIN_STORES_URL ?? `${WEB_PAGES_URL}repair-chain-stores`,
);
export const REPAIR_PARTNER_STORES_URL = address(
  process.env.EXPO_PUBLIC_REPAIR_PARTNER_STORES_URL ?? `${WEB_PAGES_URL}repair-partner-stores`,
);

/** Holds the terms and notices of every tenant; with a slash at the end. */
export const LEGAL_DOCUMENTS_URL = address(
  process.env.EXPO_PUBLIC_LEGAL_DOCUMENTS_URL ?? `${servers}/pages/legal/`,
);
/** The maker's own privacy policy. */
export const PRIVACY_POLICY_URL = address(
  process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL ?? `${servers}/pages/privacy-policy`,
);
/** A PDF on the partner's claims site. */
export const ELECTRONIC_CONSENT_URL = address(
  process.env.EXPO_PUBLIC_ELECTRONIC_CONSENT_URL ?? `${servers}/pages/electronic-consent.pdf`,
);
/** Shows the PDF whose address follows it; Android's in-app browser shows none itself. */
export const DOCUMENT_VIEWER_URL = address(
  process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL ?? `${servers}/pages/document-viewer?embedded=true&url=`,
);

/** The contract under which coverages are read and saved. */
export const SUNDREL_CONTRACT_NUMBER: string = process.env.EXPO_PUBLIC_SUNDREL_CONTRACT_NUMBER ?? '100200300';
export const SUNDREL_ZIP_CODE: string = process.env.EXPO_PUBLIC_SUNDREL_ZIP_CODE ?? '20500';

/** The backup's companion web app. */
export const COMPANION_APP_URL = address(
  process.env.EXPO_PUBLIC_COMPANION_APP_URL ?? `${servers}/cloud/web/`,
);

/** Only a development build may call servers without https from a phone, where the local ones don't exist. */
export const lacksSecureServers = (): boolean =>
  !isBrowser && !__DEV__ && addresses.some((address) => !/^https:\/\//i.test(address));

const contentEnvironments = ['production', 'staging', 'local'] as const;

export type ContentEnvironment = (typeof contentEnvironments)[number];

export const CONTENT_SERVERS: Record<ContentEnvironment, string> = {
  production: address(process.env.EXPO_PUBLIC_CONTENT_SERVER ?? 'https://content.quenby.example/graphql'),
  staging: address(
    process.env.EXPO_PUBLIC_STAGING_CONTENT_SERVER ?? 'https://content.staging.quenby.example/graphql',
  ),
  local: `${servers}/content/graphql`,
};

export function getValidContentEnvironment(environment?: string): ContentEnvironment {
  const known = contentEnvironments.find((name) => name === environment);
  if (known) return known;
  console.error(
    `getValidContentEnvironment: Invalid environment passed: ${environment}, returning default: production`,
  );
  return 'production';
}
