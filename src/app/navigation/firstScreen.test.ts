/*
 * Checks which navigator and first route determineNextScreen picks for a tenant, given what an
 * earlier run stored, the registration, the link and the SIM. Each case goes through firstScreen,
 * which loads the app's modules afresh, prepares the phone and its storage, starts the store and
 * returns the resulting navigation state. No screen is drawn. The modules come back as well, so
 * that a test can look into the same storage afterwards.
 */
import { LegalType } from '@/config/consentTypes';
import type { phone as Phone } from '@/platform/phone/phone';
import type { TenantKey } from '@/platform/whitelabel/tenantIdentities';

interface Start {
  /** What an earlier run of the app has stored. */
  before?: (modules: Modules) => Promise<unknown> | unknown;
  /**
   * The level reached: `appInstall` is the phone alone, `user` adds an account. Left out, the
   * phone isn't registered.
   */
  registered?: 'appInstall' | 'user';
  link?: string;
  network?: string;
}

/**
 * Uses require because it must run after resetModules: a static import would hold on to instances
 * of an earlier module registry, with another store and tenant.
 */
const load = () => ({
  store: require('../store/store') as typeof import('../store/store'),
  appStore: require('@/services/appStore') as typeof import('@/services/appStore'),
  decision: require('./determineNextScreen') as typeof import('./determineNextScreen'),
  secure:
    require('@/services/storage/secureKeyValueStorage') as typeof import('@/services/storage/secureKeyValueStorage'),
  plain: require('@/platform/keyValueStore') as typeof import('@/platform/keyValueStore'),
  dynamicLinks: require('@/platform/dynamicLinks') as typeof import('@/platform/dynamicLinks'),
  carrier: require('@/services/carrier') as typeof import('@/services/carrier'),
  consents: require('@/services/consent/consents') as typeof import('@/services/consent/consents'),
  phone: (require('@/platform/phone/phone') as { phone: typeof Phone }).phone,
});
type Modules = ReturnType<typeof load>;

const install = {
  type: 'REGISTRATION/INITIALIZE',
  appInstall: { id: 'install-1', fcmTokenUploaded: true, apnsTokenUploaded: true },
};

/** Starts a tenant's app from nothing and returns what its user sees first. */
async function firstScreen(tenant: TenantKey, start: Start = {}) {
  jest.resetModules();
  // Set before load, so that whatever reads the tenant while its module loads gets this one.
  process.env.TENANT = tenant;
  const modules = load();
  modules.phone.reset('android');
  modules.phone.change({ sim: start.network ? { carrier: start.network, phoneNumber: '' } : null });
  const { link } = start;
  // The callback takes the error first; with null there, getDynamicLink resolves to the link.
  if (link) modules.dynamicLinks.RNDynamicLinks.getDynamicLink = (answer) => answer(null, link);
  // Runs before startStore, so that the store starts on a phone that already holds these records.
  await start.before?.(modules);
  await modules.store.startStore();
  const store = await modules.appStore.storePromise;
  const user = start.registered === 'user' ? { userId: 'u', email: 'a@b.example' } : undefined;
  if (start.registered) store.dispatch({ ...install, user });
  // The same fallback as in InitialScreen, so a decision that throws shows up as a first screen of
  // onboarding.
  await modules.decision.determineNextScreen().catch(modules.decision.goToFallbackScreen);
  return { ...store.getState().navigation, modules };
}

const day = 86_400_000;
/**
 * Gives a `before` step. One day ahead leads to CongratulationsScreen, one day ago to
 * ExpiryScreen, as handleYELTOExpiration compares the date with now.
 */
const storeExpiry = (time: number) => (modules: Modules) =>
  modules.plain.keyValueStore.setItem('trade-up-expiry', new Date(time).toISOString());

// The tenant makes the difference: with `appInstall`, `qb3` gets its tabs, but `home` needs level
// `user`, so continueRegistered yields nothing and startOnboarding asks for the carrier.
test.each<[string, TenantKey, Start, string, string | undefined]>([
  ['asks who referred a new user', 'qb3', {}, 'PreRegistration', 'CarrierSelectionScreen'],
  ['welcomes the user of a single partner', 'z418', {}, 'PreRegistration', 'WelcomeScreen'],
  ['shows how trade-in works', 'brelvin', {}, 'PreRegistration', 'OnboardingHowToSteps1To3Screen'],
  ['introduces repair tests', 'tolvendVistrel', {}, 'PreRegistration', 'OnboardingScreenVistrel'],
  ['opens the tabs of a registered phone', 'qb3', { registered: 'appInstall' }, 'Tabs', undefined],
  [
    'asks for the account that a tenant needs',
    'home',
    { registered: 'appInstall' },
    'PreRegistration',
    'CarrierSelectionScreen',
  ],
  ['opens the tabs of a signed-in user', 'home', { registered: 'user' }, 'Tabs', undefined],
  [
    'asks a repair customer for the plan',
    'tolvendVistrel',
    { registered: 'appInstall' },
    'PreRegistration',
    'OnboardingScreenVistrel',
  ],
  [
    'starts the certification of an upgrade',
    'yelto',
    { registered: 'appInstall' },
    'DeviceCertification',
    undefined,
  ],
  [
    'keeps an approved upgrade',
    'yelto',
    { registered: 'appInstall', before: storeExpiry(Date.now() + day) },
    'DeviceCertification',
    'CongratulationsScreen',
  ],
  [
    'says that an approval has run out',
    'yelto',
    { registered: 'appInstall', before: storeExpiry(Date.now() - day) },
    'DeviceCertification',
    'ExpiryScreen',
  ],
])('%s (%s)', async (_, tenant, start, navigator, initialRoute) => {
  expect(await firstScreen(tenant, start)).toMatchObject({ navigator, initialRoute });
});

test.each([
  ['asks for the consent to renewed terms', 1, 'PreRegistration', 'ConsentScreen'],
  ['doesn’t ask again for a consent that holds', 2, 'Tabs', undefined],
])('%s', async (_, privacyVersion, navigator, initialRoute) => {
  // Terms and analytics are agreed to at version 1 in both cases, so the privacy version alone
  // decides: 1 is outdated and brings up ConsentScreen, 2 leads on to the tabs.
  const before = async ({ consents }: Modules) => {
    await consents.propogateNeededConsentInformationToNative();
    const agreeTo = (type: LegalType, version: number) => ({
      item: { type, url: '', version },
      isOn: true,
      timestamp: '2026-01-01T00:00:00.000Z',
    });
    await consents.setTermsConsent(agreeTo(LegalType.Terms, 1));
    await consents.setPrivacyConsent(agreeTo(LegalType.Privacy, privacyVersion));
    await consents.setUserAnalyticsConsent(agreeTo(LegalType.UserAnalytics, 1));
  };
  const start: Start = { registered: 'appInstall', before };
  expect(await firstScreen('soltavi', start)).toMatchObject({ navigator, initialRoute });
});

test('a damaged sign-up record is dropped and throws nobody out', async () => {
  const key = 'onboarding.yorvaneCustomerInfo';
  const { navigator, modules } = await firstScreen('qb3', {
    registered: 'appInstall',
    // The JSON breaks off after the first key. Reading it must fail into
    // clearYorvaneCustomerInfoCache, after which the decision goes on as if no sign-up were
    // pending.
    before: ({ secure }) => secure.SecureKeyValueStorage.setString(key, '{"token":', 'shared'),
  });
  expect(navigator).toBe('Tabs');
  expect(await modules.secure.SecureKeyValueStorage.getString(key, 'shared')).toBeFalsy();
});

test('a phone whose storage is full throws nobody out', async () => {
  const { navigator } = await firstScreen('qb3', {
    registered: 'appInstall',
    // Writes through setItem now fail. If the decision let such an error through,
    // goToFallbackScreen would put this registered user into PreRegistration.
    before: ({ plain }) =>
      jest.spyOn(plain.keyValueStore, 'setItem').mockRejectedValue(new Error('Disk full')),
  });
  expect(navigator).toBe('Tabs');
});

describe('the partner of a new user', () => {
  const host = 'https://mobile.quenby.example';

  // No SIM is set here, so a refused link leaves detectCarrier nothing to find and the user is
  // asked. `nobody` isn't among the tenant's carriers, the foreign host isn't in
  // DYNAMIC_LINK_HOSTS, and the bare word makes `new URL` throw, which readOrNothing turns into no
  // link.
  test.each<[string, Start, string, object | undefined]>([
    [
      'comes from the link',
      { link: `${host}/?appBranding=lorvesk&lineNumber=2025550143` },
      'WelcomeScreen',
      { lineNumber: '2025550143' },
    ],
    [
      'is asked for when the link names none of the tenant’s',
      { link: `${host}/?appBranding=nobody` },
      'CarrierSelectionScreen',
      undefined,
    ],
    [
      'is asked for when the link is somebody else’s',
      { link: 'https://evil.example/?appBranding=lorvesk' },
      'CarrierSelectionScreen',
      undefined,
    ],
    ['is asked for when the link is no link', { link: 'lorvesk' }, 'CarrierSelectionScreen', undefined],
  ])('%s', async (_, start, initialRoute, initialParams) => {
    const navigation = await firstScreen('qb3', start);
    expect(navigation.initialRoute).toBe(initialRoute);
    if (initialParams) expect(navigation.initialParams).toMatchObject(initialParams);
  });

  test('comes from the network of the SIM, whatever its letters’ case', async () => {
    const { configurations } = require('@/config/configurations') as typeof import('@/config/configurations');
    // Takes the first carrier that lists a network name, so the test names none itself. Should
    // there be none, the empty name leaves the phone without a SIM and the test fails at the
    // route.
    const [key, network] = Object.entries(configurations.qb3.carriers).flatMap(
      ([carrier, { networkNames }]) => (networkNames?.[0] ? [[carrier, networkNames[0]] as const] : []),
    )[0] ?? ['', ''];
    const { initialRoute, modules } = await firstScreen('qb3', { network: network.toUpperCase() });
    expect(initialRoute).toBe('WelcomeScreen');
    // The carrier must also be stored, not merely used for the first screen.
    expect(await modules.carrier.getCarrierId()).toBe(key);
  });
});
