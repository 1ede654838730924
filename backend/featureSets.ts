// What the partner firms' installs may use. A feature that a set doesn't name is off.

import { contentApiKey } from './content/apiKey.ts';
import { accountPageFeature, inventoryFeature, phoneInventoryFeature } from './inventory/features.ts';

/** Makes the full address of an embedded page. */
type PageAddress = (path: string) => string;

/**
 * Without a config a feature is just switched on, like npsV1 with its empty object.
 */
type Feature = { config?: object };
export type FeatureNodes = Record<string, Feature>;

/**
 * The nodes are a function because their addresses depend on the page maker, so nothing is built
 * until it is called.
 */
interface FeatureSet {
  name: string;
  nodes: (page: PageAddress) => FeatureNodes;
}

const benefitItems = [
  { icon: 'wifi', content: 'See every device on your home network' },
  { icon: 'devices', content: 'Keep the things you own in one list' },
  { icon: 'wrench', content: 'Get help for each of them' },
  { icon: 'money', content: 'Know what your plan covers' },
];

/**
 * The common part of the phone and home sets. The certification set doesn't use it and names its
 * few features itself.
 */
const everywhere = (page: PageAddress): FeatureNodes => ({
  contentV1: { config: { apiKey: contentApiKey, environment: 'local' } },
  diagnosticsV1: {
    config: {
      alerts: [
        'BATTERY_HEALTH',
        'BATTERY_PERFORMANCE',
        'STORAGE',
        'APP_DATA_USAGE',
        'APP_BATTERY_CONSUMPTION',
      ],
      qbSdkAppKey: 'local-metrics',
    },
  },
  inAppFeedbackV1: { config: { emailAddress: 'feedback@example.com' } },
  inAppRatingV1: { config: { thresholds: { monthlyAppLaunchCount: '5', averageSessionInSeconds: '600' } } },
  intercomV1: { config: { apiKey: 'local-chat-key', appId: 'local-chat' } },
  liveHelpV1: { config: { phoneNumber: '+1 202 555 0170' } },
  npsV1: {},
  speedTestV1: { config: { speedUrl: page('speed-check'), isExternal: false } },
  techSupportV1: {
    config: {
      quenbySupportApiKey: 'local-support',
      programName: 'Personal Support',
      appointmentUrl: page('appointments/book'),
    },
  },
});

/**
 * The base of the other phone sets, which spread its result and then override, add or take out
 * single features.
 */
const phone = (page: PageAddress): FeatureNodes => ({
  ...everywhere(page),
  avastV1: { config: { appKey: 'local-antivirus' } },
  avastWebShieldV1: {},
  avastWifiSecurityV1: { config: { apiKey: 'local-wifi-security' } },
  carrierSupportV1: { config: { phoneNumber: '+1 202 555 0171' } },
  claimFilingV2: {
    config: {
      claimsUrl: page('claims/file'),
      integration: 'JKV',
      claimInformationUrl: page('articles/claims'),
    },
  },
  claimTrackingV1: {
    config: { url: page('claims/track'), embeddedUrl: page('claims/track'), integration: 'JKV' },
  },
  findMyDeviceV1: { config: { findUrl: page('articles/find-my-device') } },
  protectionReportV1: { config: { enabledPlatforms: ['ANDROID', 'IOS'] } },
  storageManagerV1: {},
  storeLocatorV1: { config: { storeUrl: page('articles/stores') } },
  synchronossV1: { config: { backupLimit: 50, useCompanionApp: true } },
  quillorTrainingsV1: {
    config: { trainings: [{ title: 'Getting to know your phone', link: page('training/phone') }] },
  },
});

/** Claims are filed and tracked on a web site outside the app. */
const phoneWithClaimsSite = (page: PageAddress): FeatureNodes => {
  // claimFilingV2 is taken out because claimFilingV1 below stands in for it. claimTrackingV1 has
  // the same name in both, so the later entry replaces it whole, together with its embeddedUrl and
  // integration.
  const { claimFilingV2: _, ...rest } = phone(page);
  return {
    ...rest,
    claimFilingV1: { config: { claimsUrl: page('claims/file?inBrowser=true') } },
    claimTrackingV1: { config: { url: page('claims/track?inBrowser=true') } },
    staticPolicyInformationV1: {
      config: {
        coverageDocumentsUrl: page('articles/coverage'),
        coverageFaqsUrl: page('articles/coverage-faqs'),
      },
    },
  };
};

/**
 * The caller chooses only the type of the first card; its address and the other cards are fixed.
 */
const planCards = (page: PageAddress, policyCard: 'VIEW_POLICY' | 'VIEW_POLICY_NO_DIALOG') => [
  { type: policyCard, url: page('portal/account') },
  { type: 'FILE_CLAIM', url: page('portal/claims') },
  { type: 'SERVICES', url: page('portal/services') },
  { type: 'VIEW_MY_BENEFITS', url: page('articles/benefits') },
  { type: 'COVERAGE_FAQS', url: page('articles/coverage-faqs') },
  { type: 'MOVING_GUIDE', url: page('articles/moving') },
];

/**
 * The base of the home sets. It asks for the NATIVE inventory, so a set that wants another has to
 * override deviceInventoryV2 or take it out.
 */
const home = (page: PageAddress): FeatureNodes => ({
  ...everywhere(page),
  accountSharingV1: { config: { remainingShares: 3, canInviteOthers: true } },
  homeV1: { config: { fingKey: 'local-network-scan' } },
  policySupportV1: { config: { phoneNumber: '+1 202 555 0172' } },
  scanPromptScreenContentV1: {
    config: {
      headline: 'See what is connected at home',
      scanButtonLabel: 'Scan my Wi-Fi',
      cancelButtonLabel: 'Not now',
      benefitItems,
    },
  },
  planCardsV1: { config: { sectionHeader: 'Your Plan', cards: planCards(page, 'VIEW_POLICY_NO_DIALOG') } },
  deviceInventoryV2: inventoryFeature(page, { type: 'NATIVE' }),
});

/**
 * The url may be left out, as for INVITE_VIA_NUMBER_ENTRY; the field is then undefined.
 */
const subFeature = (type: string, url?: string) => ({ type, url });

/**
 * Variants start from a base and differ by spreading: what comes after the spread wins, and a name
 * taken out by a rest pattern is off. An override replaces a whole feature, since the spread
 * doesn't merge configs.
 */
export const featureSets: Record<string, FeatureSet> = {
  phone: { name: 'Phone care', nodes: phone },
  'phone-claims-site': { name: 'Phone care with a claims site', nodes: phoneWithClaimsSite },
  'phone-device-lock': {
    name: 'Phone care with device lock',
    // deviceLockV1 is on in this set only and needs no config.
    nodes: (page) => ({ ...phone(page), deviceLockV1: {} }),
  },
  'phone-bundle': {
    name: 'Phone care with chosen services',
    // The raw data is one text with commas between its parts, not a list.
    nodes: (page) => ({
      ...phone(page),
      dynamicBundlingV1: { config: { experiment: false, rawData: 'backup50,antivirus,yvk' } },
    }),
  },
  'phone-training': {
    name: 'Phone care with trainings',
    // Replaces the trainings of the base, so the first one is written again; left out, it would be
    // gone.
    nodes: (page) => ({
      ...phone(page),
      quillorTrainingsV1: {
        config: {
          trainings: [
            { title: 'Getting to know your phone', link: page('training/phone') },
            { title: 'Staying safe online', link: page('training/safety') },
            { title: 'Photos that last', link: page('training/photos') },
          ],
        },
      },
    }),
  },
  'phone-benefits': {
    name: 'Phone protection with benefits',
    // All of the phone set but synchronossV1; the underscore only holds the part that is thrown
    // away.
    nodes(page) {
      const { synchronossV1: _, ...rest } = phone(page);
      return rest;
    },
  },
  home: { name: 'Home care', nodes: home },
  'home-partner': {
    name: 'Home care with a partner',
    // Takes the inventory out altogether and replaces the plan cards, so the cards of the base
    // don't show up here. FILE_CLAIM_MODAL has no address, and the moving guide is listed but
    // marked as disabled.
    nodes(page) {
      const { deviceInventoryV2: _, ...rest } = home(page);
      return {
        ...rest,
        claimsViaSupportV1: {},
        offersV1: { config: { offers: [{ type: 'SMART_HOME', url: page('articles/smart-home') }] } },
        planCardsV1: {
          config: {
            sectionHeader: 'My Home Plan',
            cards: [
              { type: 'VIEW_POLICY', url: page('portal/account') },
              { type: 'FILE_CLAIM_MODAL' },
              { type: 'TAZBRIN_SMART_SERVICES', url: page('articles/smart-home') },
              { type: 'DRIMZA_VELQUIN_SMART_HOME', url: page('articles/smart-home') },
              { type: 'DRIMZA_VELQUIN_SMART_HOME_SERVICES', url: page('articles/installation') },
              { type: 'MOVING_GUIDE', url: page('articles/moving'), disabled: true },
            ],
          },
        },
      };
    },
  },
  'home-inventory': {
    name: 'Home care with an inventory',
    // No options are given for the inventory, unlike in the base with its NATIVE type.
    nodes: (page) => ({ ...home(page), deviceInventoryV2: inventoryFeature(page) }),
  },
  'home-categories': {
    name: 'Home care with an inventory by categories',
    // The same inventory as in the set above, but without contentV1.
    nodes(page) {
      const { contentV1: _, ...rest } = home(page);
      return { ...rest, deviceInventoryV2: inventoryFeature(page) };
    },
  },
  'home-account-page': {
    name: 'Home care with an account page',
    // deviceInventoryV2 has to go when deviceInventoryV1 comes in, since the names differ and the
    // spread alone would leave both on.
    nodes(page) {
      const { deviceInventoryV2: _, contentV1: __, ...rest } = home(page);
      return { ...rest, deviceInventoryV1: accountPageFeature(page, true) };
    },
  },
  'home-contract-unknown': {
    name: 'Home care whose contract must be asked for',
    // Differs from the set above only in the last argument of accountPageFeature.
    nodes(page) {
      const { deviceInventoryV2: _, contentV1: __, ...rest } = home(page);
      return { ...rest, deviceInventoryV1: accountPageFeature(page, false) };
    },
  },
  'home-without-plan': {
    name: 'Home care without a plan',
    // The plan cards of the base stay; only the inventory gets an empty list of policies.
    nodes: (page) => ({ ...home(page), deviceInventoryV2: inventoryFeature(page, { policies: [] }) }),
  },
  'home-plus-mobile': {
    name: 'Home care with phones',
    // Overrides the inventory of the base and adds qbhPlusMobileV1, which no other set names. Of
    // its sub-features only FILE_A_CLAIM has an address.
    nodes: (page) => ({
      ...home(page),
      deviceInventoryV2: phoneInventoryFeature(page),
      qbhPlusMobileV1: {
        config: {
          eligible: true,
          subFeatures: [
            subFeature('FILE_A_CLAIM', page('portal/claims')),
            subFeature('MOBILE_PHONE_DETAIL_SUMMARY'),
            subFeature('VIEW_DEVICE_DETAIL_SCREEN'),
            subFeature('INVITE_VIA_NUMBER_ENTRY'),
          ],
        },
      },
    }),
  },
  certification: {
    name: 'Device certification',
    // Built on no base, so speedTestV1 or techSupportV1, for example, are off here. The
    // diagnostics stay on with an empty list of alerts.
    nodes: (page) => ({
      contentV1: { config: { apiKey: contentApiKey, environment: 'local' } },
      diagnosticsV1: { config: { alerts: [], qbSdkAppKey: 'local-metrics' } },
      liveHelpV1: { config: { phoneNumber: '+1 202 555 0170' } },
      storeLocatorV1: { config: { storeUrl: page('articles/stores') } },
    }),
  },
};
