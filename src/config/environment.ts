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

export const SERVER_GATEWAY = process.env.EXPO_PUBLIC_SERVER_GATEWAY ?? `${servers}/graphql`;

/** Without a slash at the end; its clients add "/api". */
export const SDK_SERVER = process.env.EXPO_PUBLIC_SDK_SERVER ?? `${servers}/sdk`;

/** With a slash at the end; its clients add "api/v5". */
export const SERVER_CORE_1_API = process.env.EXPO_PUBLIC_SERVER_CORE_1_API ?? `${servers}/server-core/`;

export const HOME_DEVICE_INVENTORY_API =
  process.env.EXPO_PUBLIC_HOME_DEVICE_INVENTORY_API ?? `${servers}/inventory`;

export const STATIC_ASSETS_BASE_URL = process.env.EXPO_PUBLIC_STATIC_ASSETS_BASE_URL ?? `${servers}/assets`;

export const RESET_PASSWORD_URL =
  process.env.EXPO_PUBLIC_RESET_PASSWORD_URL ?? `${servers}/pages/signin/forgot-password/`;

export const OKTA_CLIENT_ID = process.env.EXPO_PUBLIC_OKTA_CLIENT_ID ?? '0oaLocalDevelopment0';
export const OKTA_REDIRECT_URI =
  process.env.EXPO_PUBLIC_OKTA_REDIRECT_URI ?? 'account.quenby.example:/callback';
export const OKTA_END_SESSION_REDIRECT_URI =
  process.env.EXPO_PUBLIC_OKTA_END_SESSION_REDIRECT_URI ?? 'account.quenby.example:/logout';
/** The issuer, too. */
export const OKTA_DISCOVERY_URI = process.env.EXPO_PUBLIC_OKTA_DISCOVERY_URI ?? `${servers}/oauth2/default`;
export const OKTA_SAML_POST_URI = process.env.EXPO_PUBLIC_OKTA_SAML_POST_URI ?? `${servers}/sso/saml2`;

export const QB_SDK_TEST_MODE = process.env.EXPO_PUBLIC_QB_SDK_TEST_MODE === 'true';
export const QB_HARDWARE_TESTS_API = process.env.EXPO_PUBLIC_QB_HARDWARE_TESTS_API ?? 'local-hardware-tests';

/** No update prompt is shown, whatever the server says. */
export const IGNORE_APP_UPDATE = process.env.EXPO_PUBLIC_IGNORE_APP_UPDATE === 'true';

export { DYNAMIC_LINK_HOSTS } from './dynamicLinkHosts';

/** Shown as it is, and called, by users who can't log in. */
export const TECH_SUPPORT_PHONE_NUMBER =
  process.env.EXPO_PUBLIC_TECH_SUPPORT_PHONE_NUMBER ?? '1-800-555-0144';

/** The trade-in tenant's own pages; their links do nothing while these are absent. */
export const BRELVIN_TERMS_URL = process.env.EXPO_PUBLIC_BRELVIN_TERMS_URL;
export const BRELVIN_PRIVACY_URL = process.env.EXPO_PUBLIC_BRELVIN_PRIVACY_URL;

/** The web pages of the tenants and their partners; with a slash at the end. */
export const WEB_PAGES_URL = process.env.EXPO_PUBLIC_WEB_PAGES_URL ?? `${servers}/pages/articles/`;
/** The coverage documents of carriers that have no site of their own. */
export const DEFAULT_COVERAGE_DOCUMENTS_URL = `${WEB_PAGES_URL}coverage`;

/** Holds the terms and notices of every tenant; with a slash at the end. */
export const LEGAL_DOCUMENTS_URL = process.env.EXPO_PUBLIC_LEGAL_DOCUMENTS_URL ?? `${servers}/pages/legal/`;
/** The maker's own privacy policy. */
export const PRIVACY_POLICY_URL =
  process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL ?? `${servers}/pages/privacy-policy`;
/** A PDF on the partner's claims site. */
export const ELECTRONIC_CONSENT_URL =
  process.env.EXPO_PUBLIC_ELECTRONIC_CONSENT_URL ?? `${servers}/pages/electronic-consent.pdf`;
/** Shows the PDF whose address follows it; Android's in-app browser shows none itself. */
export const DOCUMENT_VIEWER_URL =
  process.env.EXPO_PUBLIC_DOCUMENT_VIEWER_URL ?? `${servers}/pages/document-viewer?url=`;

const addresses = [
  SERVER_GATEWAY,
  SDK_SERVER,
  SERVER_CORE_1_API,
  HOME_DEVICE_INVENTORY_API,
  STATIC_ASSETS_BASE_URL,
  RESET_PASSWORD_URL,
  OKTA_DISCOVERY_URI,
  OKTA_SAML_POST_URI,
  WEB_PAGES_URL,
  LEGAL_DOCUMENTS_URL,
  PRIVACY_POLICY_URL,
  ELECTRONIC_CONSENT_URL,
  DOCUMENT_VIEWER_URL,
];

/** Only a development build may call servers without https from a phone, where the local ones don't exist. */
export const lacksSecureServers = (): boolean =>
  !isBrowser && !__DEV__ && addresses.some((address) => !/^https:\/\//i.test(address));

const contentEnvironments = ['production', 'staging', 'local'] as const;

export type ContentEnvironment = (typeof contentEnvironments)[number];

export function getValidContentEnvironment(environment?: string): ContentEnvironment {
  const known = contentEnvironments.find((name) => name === environment);
  if (known) return known;
  console.error(
    `getValidContentEnvironment: Invalid environment passed: ${environment}, returning default: production`,
  );
  return 'production';
}
