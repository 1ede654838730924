/*
 * Drives the consent screen inside the running app through its new, in-place and upgrade flows,
 * and checks what is stored, what the gateway is sent and which screen follows. Before each test
 * the app is started and set up as iOS with consent required; a test that needs another system or
 * tenant changes that before it calls openApp. The helpers tick and press on whatever screen is
 * open, while stored reads the consents back from persistence, so storage is checked apart from
 * what the screen shows.
 */
import { act } from '@testing-library/react-native';
import { ConsentFlow, LegalType } from '@/config/consentTypes';
import { phone } from '@/platform/phone/phone';
import { persistence } from '@/services/consent/consentPersistence';
import {
  clearConsent,
  consentsMissing,
  missingRequiredConsents,
  propogateNeededConsentInformationToNative,
} from '@/services/consent/consents';
import { allLegalItems } from '@/services/consent/legalDocuments';
import { registerNewAppInstall } from '@/services/registration/registerAppInstall';
import {
  changeTenant,
  currentRoute,
  expectConsole,
  fireEvent,
  goBack,
  goTo,
  openApp,
  screen,
  servers,
  settled,
  startApp,
  state,
} from '@/testing/app';

const generic = 'Something went wrong, please try again.';

const box = (name: string) => screen.findByRole('checkbox', { name: `${name}.` });
const tick = async (...names: string[]) => {
  // Presses run one after the other, so each box is looked up in the screen as the press before it
  // left it.
  for (const name of names) await fireEvent.press(await box(name));
};
const agree = async () => {
  await fireEvent.press(screen.getByTestId('continue-button'));
  await settled();
};
/**
 * Maps each stored type to its decision. No stored consents at all give {}, which is how the tests
 * below state that nothing was written.
 */
const stored = async () =>
  Object.fromEntries(((await persistence.getConsent()) ?? []).map(({ item, isOn }) => [item.type, isOn]));

async function setUp(system: 'android' | 'ios', isConsentRequired: boolean) {
  // The tenant is changed before the information goes to the native side, so that call runs with
  // the setting of this test.
  phone.reset(system);
  changeTenant({ gdprConfiguration: { enabled: isConsentRequired } });
  await propogateNeededConsentInformationToNative();
}

beforeEach(async () => {
  await startApp();
  await setUp('ios', true);
});

const newUser = {
  consentFlow: ConsentFlow.new,
  followUpScreen: 'PhoneNumberRegistration',
  method: 'Register',
  lineNumber: '2025550143',
} as const;

// Columns are the title, whether consent is required, the extra boxes to tick, the stored
// decisions and `consented` in the state. In the last row analytics has no entry at all, which
// differs from the false of a refusal, and `consented` is true.
test.each([
  ['refuses analytics', true, [], { terms: true, privacy: true, user_analytics_notice: false }, false],
  [
    'allows analytics',
    true,
    ['User Analytics Notice'],
    { terms: true, privacy: true, user_analytics_notice: true },
    true,
  ],
  ['isn’t asked about analytics', false, [], { terms: true, privacy: true }, true],
])('a new user who %s', async (_, isConsentRequired, choices, expected, consented) => {
  await setUp('ios', isConsentRequired);
  await openApp({ navigator: 'preRegistration', route: 'ConsentScreen', params: newUser });
  await tick('Privacy Notice', ...choices);
  // Analytics can't stand in for a required document: in the second row privacy and analytics are
  // ticked here, and the button still waits for the terms.
  expect(screen.getByTestId('continue-button')).toBeDisabled();
  await tick('Terms of Service');
  await agree();

  expect(await stored()).toEqual(expected);
  const times = (await persistence.getConsent())?.map(({ timestamp }) => timestamp);
  // A Set keeps equal values once, so a size of 1 means that all documents of one visit carry the
  // same time.
  expect(new Set(times).size).toBe(1);
  expect(state().registration).toMatchObject({ registered: false, consented });
  expect(currentRoute()).toEqual({
    name: 'PhoneNumberRegistration',
    params: { method: 'Register', phoneNumber: '2025550143', onSuccessAction: 'postOnboarding' },
  });
});

test('choices outlast a look at a document and a failed write; once stored, only analytics stays open', async () => {
  await openApp({ navigator: 'preRegistration', route: 'ConsentScreen', params: newUser });
  await tick('Terms of Service', 'Privacy Notice', 'User Analytics Notice');
  expectConsole('[GDPR Consent] Disk error');
  // Fails a single write: the second agree below gets through without the failure being lifted.
  phone.fail('RNConsent.setPrivacyConsent', new Error('Disk error'));
  await agree();
  expect(screen.getByText(generic)).toBeOnTheScreen();

  // By now the terms are stored, and analytics is not.
  await fireEvent.press(screen.getByRole('link', { name: 'Terms of Service' }));
  expect(currentRoute()).toMatchObject({ name: 'WebViewScreen', params: { hideLabel: true } });
  await goBack();
  // Analytics has not been stored at this point, so its tick can come only from the choices the
  // screen kept while the document lay over it.
  for (const name of ['Terms of Service', 'Privacy Notice', 'User Analytics Notice']) {
    expect(await box(name)).toBeChecked();
  }

  await agree();
  expect(currentRoute().name).toBe('PhoneNumberRegistration');
  await goBack();
  expect(await box('Terms of Service')).toBeDisabled();
  expect(await box('Privacy Notice')).toBeDisabled();
  // The box is still ticked from the first visit, so this press turns it off, and the stored value
  // ends as false.
  await tick('User Analytics Notice');
  await agree();
  expect(await stored()).toEqual({ terms: true, privacy: true, user_analytics_notice: false });
});

test('the way back leads past the question about notifications', async () => {
  await openApp({ navigator: 'preRegistration', route: 'WelcomeScreen' });
  await goTo('PushNotificationPermission', { consentParams: newUser });
  await goTo('ConsentScreen', { ...newUser, parentRouteName: 'iOSPushNotificationPermission' });
  // Waits until the consent screen is drawn, so that the step back starts from there.
  await box('Terms of Service');
  await goBack();
  expect(currentRoute().name).toBe('WelcomeScreen');
});

describe('a registered user accepts new versions', () => {
  const earlier = '2025-01-01T08:00:00.000Z';

  // Registers a phone with all documents decided, then keeps just the `known` decisions and opens
  // the screen for the missing ones. Ticks each box shown and returns their number: with terms and
  // analytics known, privacy is left and the result is 1.
  async function openInPlace(lineNumber: string, known: readonly LegalType[]) {
    const decided = allLegalItems().map((item) => ({ item, isOn: true, timestamp: earlier }));
    await persistence.setConsent(decided);
    await act(async () => {
      await registerNewAppInstall(lineNumber, 'default');
      await servers.idle();
    });
    // Clearing comes before the second write, so that the decisions needed for the registration
    // don't linger among the known ones.
    await clearConsent();
    await persistence.setConsent(decided.filter(({ item }) => known.includes(item.type)));
    const legalItems = await missingRequiredConsents();
    await openApp({
      navigator: 'preRegistration',
      route: 'ConsentScreen',
      params: { consentFlow: ConsentFlow.inplace, legalItems },
    });
    const boxes = await screen.findAllByRole('checkbox');
    for (const one of boxes) await fireEvent.press(one);
    return boxes.length;
  }

  // Columns are the known types, the number of boxes, and the times sent for terms and privacy. A
  // known document is sent with its earlier time, a newly accepted one with a new time; in the
  // last row just analytics is open, so both go out with the earlier one.
  test.each([
    [[], 3, expect.any(String), expect.any(String)],
    [[LegalType.Terms, LegalType.UserAnalytics], 1, earlier, expect.any(String)],
    [[LegalType.Terms, LegalType.Privacy], 1, earlier, earlier],
  ])('with %j known, and it ends', async (known, count, terms, privacy) => {
    expect(await openInPlace('2025550143', known)).toBe(count);
    // Taken before the press as a lower bound. ISO strings in UTC with the same length sort as
    // text in the order of time, so the plain sort and >= below are enough to show that a new time
    // was stored.
    const pressed = new Date().toISOString();
    await agree();
    const [request] = servers.sent('reconsent');
    expect(request?.variables).toEqual({
      input: {
        accessToken: expect.any(String),
        terms: { timestamp: terms },
        privacy: { timestamp: privacy },
      },
    });
    // The access token travels in the input of the mutation, which runs with the realm 'none', so
    // no authorization header may appear.
    expect(request?.headers.get('authorization')).toBeNull();
    expect(await consentsMissing()).toBe(false);
    const latest = (await persistence.getConsent())
      ?.map(({ timestamp }) => timestamp)
      .sort()
      .at(-1);
    expect(latest && latest >= pressed).toBe(true);
    expect(state().navigation.navigator).toBe('Tabs');
  });

  // The line number picks a refusal by the test gateway, the flag a lost connection. Either way
  // nothing may be stored, because the flow saves after the gateway has confirmed.
  test.each([
    ['the gateway refuses it', '2025550191', true, generic],
    [
      'the connection is lost',
      '2025550143',
      false,
      'An error occurred, please check your connection and try again',
    ],
  ])('and stays on the screen when %s', async (_, lineNumber, isReachable, text) => {
    expectConsole('[GDPR Consent]');
    await openInPlace(lineNumber, []);
    // Set after openInPlace, since the registration in there needs the servers.
    servers.isReachable = isReachable;
    await agree();
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(await stored()).toEqual({});
    expect(state().navigation.navigator).toBe('PreRegistration');
  });

  test('and starts anew when the gateway no longer knows the phone', async () => {
    await openInPlace('2025550182', []);
    await agree();
    expect(state()).toMatchObject({
      registration: { registered: false },
      navigation: { navigator: 'PreRegistration' },
    });
  });
});

// The legacy line number decides how the gateway answers. No install and a refusal both lead to
// the same fresh start.
test.each([
  ['is taken over', '2025550143', 'Tabs', 'PostRegistrationScreen'],
  ['starts anew when the gateway creates no install', '2025550186', 'PreRegistration', 'WelcomeScreen'],
  ['starts anew when the gateway refuses it', '2025550185', 'PreRegistration', 'WelcomeScreen'],
])('a phone of the earlier app %s', async (_, legacyLineNumber, navigator, screenName) => {
  // With carrierSelection on, the fresh start would open CarrierSelectionScreen instead of the
  // WelcomeScreen expected here.
  changeTenant({ carrierSelection: false });
  phone.leaveBehind({ legacyApiKey: 'key', legacyDeviceId: '17', legacyTenantId: '3', legacyLineNumber });
  await openApp({
    navigator: 'preRegistration',
    route: 'ConsentScreen',
    params: { consentFlow: ConsentFlow.upgrade },
  });
  await tick('Terms of Service', 'Privacy Notice');
  await agree();
  // Exactly one request in each row: the fresh start follows an attempt, and a refusal isn't tried
  // again.
  expect(servers.sent('createQb2Upgrade')).toHaveLength(1);
  expect(state().navigation.navigator).toBe(navigator);
  expect(currentRoute().name).toBe(screenName);
});

test('Android phones say first what contact data is for; a refusal there stores nothing', async () => {
  await setUp('android', true);
  changeTenant({ showContactDisclosureDialog: true });
  await openApp({ navigator: 'preRegistration', route: 'ConsentScreen', params: newUser });
  await tick('Terms of Service', 'Privacy Notice');
  await agree();
  await fireEvent.press(screen.getByText('Cancel'));
  expect(await stored()).toEqual({});
  // Nothing was stored, so the tick comes from the choices on the screen, and the user can agree
  // again without ticking anew.
  expect(await box('Terms of Service')).toBeChecked();

  await agree();
  await fireEvent.press(screen.getByText('Continue'));
  await settled();
  expect(currentRoute().name).toBe('PhoneNumberRegistration');
});
