/*
 * Feeds hand-made answers to `parseFeatures` and compares the whole record, so that a change in
 * one feature shows up if it leaks into another. `healthy` is the base: it is parsed as it stands,
 * then once more for each way of breaking each of its nodes. A table of small answers covers the
 * edge cases, each measured against `noFeatures`. The last test calls the phone number parser
 * directly, for numbers from outside the default country and for text that is no number.
 */
import { type FeatureSet, type Features, noFeatures } from './featureTypes';
import { parseFeatures } from './parseFeatures';
import { parsePhoneNumber } from './parsers/phoneNumber';

/**
 * The node names are still checked against `FeatureSet`, but their contents may be any object,
 * which lets a test leave out fields or send values the schema has no place for.
 */
type Nodes = { [Node in keyof FeatureSet]?: object | null };
/**
 * The cast hides the missing nodes from the compiler. `parseFeatures` remembers its result by
 * object, so passing `healthy` itself again returns the same record, while a spread copy of it is
 * parsed anew.
 */
const parse = (nodes: Nodes) => parseFeatures(nodes as FeatureSet);
/**
 * Three spellings in `healthy` must all end here: '800-555-0142', '+1 800 555 0142' and
 * '8005550142'. The escapes are a no-break space and a non-breaking hyphen, which keep the number
 * on one line; a plain space or hyphen would not compare equal.
 */
const support = { uri: 'tel:+18005550142', formatted: '(800)\u00A0555\u20110142' };

/** Every feature on, and what the app reads from it. */
const healthy: Nodes = {
  accountSharingV1: { config: { remainingShares: 2, canInviteOthers: true } },
  avastV1: { config: { appKey: ' key ' } },
  avastWebShieldV1: {},
  avastWifiSecurityV1: { config: { apiKey: 'key' } },
  carrierSupportV1: { config: { carrierName: 'Wendrix', phoneNumber: '800-555-0142' } },
  claimFilingV1: { config: { claimsUrl: 'https://claims.example' } },
  claimTrackingV1: { config: { url: ' https://claims.example ', embeddedUrl: null, integration: null } },
  claimsViaSupportV1: {},
  contentV1: { config: { apiKey: ' key ', environment: ' staging ' } },
  deviceInventoryV1: { config: { type: 'ACCOUNT_PAGE', contractIds: ['7'] } },
  deviceLockV1: {},
  diagnosticsV1: { config: { alerts: ['storage', ' ', 'battery'], qbSdkAppKey: 'key' } },
  dynamicBundlingV1: { config: { experiment: true, rawData: 'backup,,antivirus' } },
  findMyDeviceV1: { config: { findUrl: 'https://find.example' } },
  homeV1: { config: { fingKey: 'key' } },
  inAppFeedbackV1: { config: { emailAddress: 'app@quenby.example' } },
  inAppRatingV1: { config: { thresholds: { averageSessionInSeconds: '30', monthlyAppLaunchCount: null } } },
  intercomV1: { config: { appId: 'app', apiKey: 'key' } },
  liveHelpV1: { config: { phoneNumber: '+1 800 555 0142' } },
  npsV1: {},
  offersV1: { config: { offers: [{ type: 'MOVING', url: null }] } },
  planCardsV1: {
    config: {
      sectionHeader: 'Your plan',
      cards: [
        { type: 'FILE_CLAIM_MODAL', url: 'https://claims.example', disabled: null },
        { type: 'SERVICES', url: 'https://services.example', disabled: true },
      ],
    },
  },
  policySupportV1: { config: { phoneNumber: '8005550142' } },
  protectionReportV1: { config: { enabledPlatforms: ['IOS'] } },
  qbhPlusMobileV1: { config: { eligible: true, subFeatures: [{ type: 'FILE_A_CLAIM', url: null }] } },
  quillorTrainingsV1: { config: { trainings: [{ title: 'Phones', link: 'https://learn.example' }] } },
  scanPromptScreenContentV1: {
    config: {
      headline: 'Scan',
      scanButtonLabel: 'Start',
      cancelButtonLabel: 'Later',
      benefitItems: [
        { icon: 'wifi', content: 'Faster' },
        { icon: 'shield', content: 'Safer' },
      ],
    },
  },
  speedTestV1: { config: { speedUrl: 'https://speed.example', isExternal: false } },
  staticPolicyInformationV1: {
    config: { coverageDocumentsUrl: 'https://a.example', coverageFaqsUrl: 'https://b.example' },
  },
  storageManagerV1: {},
  storeLocatorV1: { config: { storeUrl: 'https://stores.example' } },
  synchronossV1: { config: { backupLimit: null, useCompanionApp: true } },
  techSupportV1: { config: { quenbySupportApiKey: 'key', programName: '', appointmentUrl: null } },
};

// `satisfies Features` at the end stops the compilation when a new feature has no expected value
// here. `toEqual` treats an undefined property as absent, so optional fields such as `programName`
// are simply left out below.
test('a full answer becomes the record of features', () => {
  expect(parse(healthy)).toEqual({
    accountSharingFeature: { remainingShares: 2, canInviteOthers: true },
    avastFeature: { appKey: ' key ' },
    isAvastWebShieldFeatureEnabled: true,
    avastWifiSecurityFeature: { apiKey: 'key' },
    carrierSupportFeature: { carrierName: 'Wendrix', phoneNumber: support },
    claimFilingFeature: { claimsUrl: 'https://claims.example' },
    claimTrackingFeature: { kind: 'ClaimTrackingFeatureExternalUrl', url: 'https://claims.example' },
    isClaimsViaSupportFeatureEnabled: true,
    contentFeature: { enabled: true, apiKey: 'key', environment: 'staging' },
    deviceIdFeature: null,
    deviceInventoryFeature: {
      type: 'ACCOUNT_PAGE',
      url: null,
      contractIds: ['7'],
      enableRefresh: false,
      upsellUrl: null,
    },
    isDeviceLockFeatureEnabled: true,
    diagnosticsFeature: { alerts: ['storage', 'battery'], qbSdkAppKey: 'key' },
    findMyDeviceFeature: { findUrl: 'https://find.example' },
    inAppRatingThresold: { averageSessionInSeconds: 30, monthlyAppLaunchCount: 0 },
    inAppFeedback: { emailAddress: 'app@quenby.example' },
    homeFeature: { fingKey: 'key' },
    intercomFeature: { appId: 'app', apiKey: 'key' },
    liveHelpFeature: { phoneNumber: support },
    isNPSFeatureEnabled: true,
    isInAppRatingFeatureEnabled: true,
    offersFeature: { offers: [{ type: 'MOVING' }] },
    planCardsFeature: {
      sectionHeader: 'Your plan',
      cards: [
        { type: 'FILE_CLAIM_MODAL', disabled: false },
        { type: 'SERVICES', url: 'https://services.example', disabled: true },
      ],
    },
    policySupportFeature: { phoneNumber: support },
    protectionReportFeature: { enabledPlatforms: ['IOS'] },
    scanPromptScreenContentFeature: {
      headline: 'Scan',
      scanButtonLabel: 'Start',
      cancelButtonLabel: 'Later',
      benefitItems: [
        { icon: 'wifi', content: 'Faster' },
        { icon: 'book', content: 'Safer' },
      ],
    },
    speedTestFeature: { speedUrl: 'https://speed.example', isExternal: false },
    staticPolicyFeature: { coverageDocumentsUrl: 'https://a.example', coverageFaqsUrl: 'https://b.example' },
    isStorageManagerFeatureEnabled: true,
    storeLocatorFeature: { storeUrl: 'https://stores.example' },
    synchronossFeature: { backupLimit: null, useCompanionApp: true },
    techSupportFeature: { quenbySupportApiKey: 'key' },
    dynamicBundleFeature: { experiment: true, selectedServices: ['backup', '', 'antivirus'] },
    qbhPlusMobileFeature: { subFeatures: [{ type: 'FILE_A_CLAIM', url: null }] },
    quillorTrainingFeature: { trainings: [{ title: 'Phones', link: 'https://learn.example' }] },
  } satisfies Features);
});

/** What is left of the features that can do without parts of their configuration. */
const rest: Partial<Features> = {
  accountSharingFeature: { remainingShares: 0, canInviteOthers: false },
  contentFeature: { enabled: false },
  deviceInventoryFeature: parse({ deviceInventoryV1: {} }).deviceInventoryFeature,
  synchronossFeature: {} as Features['synchronossFeature'],
};

// Runs once for each node of `healthy`. With `avastV1` broken, for example, `avastFeature` may be
// null as in `without`, but `homeFeature` must still hold its key, because there `whole` and
// `without` agree and `rest` has no entry.
test.each(Object.keys(healthy))('a broken %s switches its own feature off and no other', (node) => {
  const whole = parse(healthy);
  const without = parse({ ...healthy, [node]: null });
  // Guards the test itself: if no parser read this node, removing it would change nothing and the
  // comparisons below would prove little.
  expect(without).not.toEqual(whole);
  // The forms get worse from left to right: no configuration, a null one, an empty one, a text in
  // its place, and at last a node that is no object. A plain switch needs no configuration, so
  // `{}` may well leave it on.
  for (const broken of [{}, { config: null }, { config: {} }, { config: 'off' }, 'on']) {
    const left = parse({ ...healthy, [node]: broken });
    // Goes through the fields of the record, not the nodes, since one node can feed two of them:
    // `inAppRatingV1` gives both the switch and the thresholds.
    for (const name of Object.keys(whole) as (keyof Features)[]) {
      // A field may keep its full value, be off, or be cut down to its entry in `rest`; anything
      // else, such as a half-filled record, fails. The comparison goes by content, so records from
      // separate runs can match.
      expect([whole[name], without[name], rest[name]]).toContainEqual(left[name]);
    }
  }
});

/**
 * Spread into two rows of the table below. The second one sets `integration` after the spread, so
 * its 'OTHER' replaces the 'JKV' from here.
 */
const embedded = { embeddedUrl: 'https://track.example', integration: 'JKV' };

// Each row holds a title, the nodes of the answer and the features that differ from `noFeatures`,
// so `{}` expects everything off. Two rows pin down that a second version wins by being present: a
// `claimFilingV2` without integration switches claim filing off even though `claimFilingV1` is
// complete, and the inventory does the same without policies. Lists are more lenient than
// features: an entry that lacks a needed field is dropped and the feature stays, if need be with
// an empty list.
test.each<[string, Nodes, Partial<Features>]>([
  ['a blank key', { avastV1: { config: { appKey: '  ' } } }, {}],
  [
    'a carrier without a name',
    { carrierSupportV1: { config: { carrierName: ' ', phoneNumber: '8005550142' } } },
    {},
  ],
  ['a support number of zeros', { liveHelpV1: { config: { phoneNumber: '0000000000' } } }, {}],
  ['no room for a backup', { synchronossV1: { config: { backupLimit: 0 } } }, {}],
  [
    'a rating without a session length',
    {
      inAppRatingV1: {
        config: { thresholds: { averageSessionInSeconds: 'long', monthlyAppLaunchCount: '3' } },
      },
    },
    { isInAppRatingFeatureEnabled: true },
  ],
  [
    'content without a key',
    { contentV1: { config: { apiKey: ' ', environment: null } } },
    { contentFeature: { enabled: false } },
  ],
  [
    'no selected services',
    { dynamicBundlingV1: { config: { experiment: false, rawData: '' } } },
    { dynamicBundleFeature: { experiment: false, selectedServices: [] } },
  ],
  [
    'a tracking page for the app',
    { claimTrackingV1: { config: { url: 'https://claims.example', ...embedded } } },
    {
      claimTrackingFeature: {
        kind: 'ClaimTrackingFeatureEmbeddedUrl',
        embeddedUrl: 'https://track.example',
        integration: 'JKV',
      },
    },
  ],
  [
    'a tracking page of an unknown integration',
    { claimTrackingV1: { config: { url: ' https://claims.example', ...embedded, integration: 'OTHER' } } },
    { claimTrackingFeature: { kind: 'ClaimTrackingFeatureExternalUrl', url: 'https://claims.example' } },
  ],
  [
    'a second version of claim filing that lacks its integration',
    {
      claimFilingV1: { config: { claimsUrl: 'https://claims.example' } },
      claimFilingV2: { config: { claimsUrl: 'https://claims.example', integration: null } },
    },
    {},
  ],
  [
    'a second version of the inventory that lacks its policies',
    { deviceInventoryV1: {}, deviceInventoryV2: { config: { type: 'NATIVE', subFeatures: [] } } },
    {},
  ],
  [
    'a second version of the inventory that names no more than a policy',
    {
      deviceInventoryV2: {
        config: {
          catalogUrl: null,
          policies: [{ policyNumber: '7', masterCertificateNumber: null }, { dealerId: 'D' }],
          subFeatures: null,
        },
      },
    },
    {
      deviceInventoryFeature: {
        type: 'NATIVE',
        catalogUrl: null,
        policies: [{ policyNumber: '7', masterCertificateNumber: null, dealerId: '', policyType: '' }],
        subFeatures: null,
      } as Features['deviceInventoryFeature'],
    },
  ],
  [
    'a card without its type and a training without its page',
    {
      planCardsV1: { config: { sectionHeader: null, cards: [{ url: 'https://a.example' }] } },
      quillorTrainingsV1: { config: { trainings: [{ title: 'Phones', link: null }] } },
    },
    { planCardsFeature: { sectionHeader: null, cards: [] }, quillorTrainingFeature: { trainings: [] } },
  ],
  [
    'an inventory without configuration',
    { deviceInventoryV1: {} },
    {
      deviceInventoryFeature: {
        type: 'NATIVE',
        url: null,
        contractIds: [],
        enableRefresh: false,
        upsellUrl: null,
      },
    },
  ],
])('%s', (_, nodes, expected) => {
  // Spreading over `noFeatures` makes each row check the untouched features too: a parser that
  // turned itself on without its node would fail here.
  expect(parse(nodes)).toEqual({ ...noFeatures, ...expected });
});

test('numbers from abroad keep their country', () => {
  // The link keeps the country code, +64, while the text for the screen is in the national form:
  // the code gives way to a leading 0, and the spaces are no-break ones.
  expect(parsePhoneNumber('+64 9 555 0142')).toEqual({
    uri: 'tel:+6495550142',
    formatted: '09\u00A0555\u00A00142',
  });
  // Text without a number gives undefined and doesn't throw, so a caller has to check the result
  // before using it.
  expect(parsePhoneNumber('call us')).toBeUndefined();
});
