/*
 * Runs the paperless choice through the whole app against the test servers: made by a new user,
 * sent after the registration or at a later start, and changed by a registered user. The stored
 * choice and the requests that reached the servers are checked apart, since a new user's choice is
 * stored well before it may be sent. Before each test the tenant has electronic consent on and the
 * app is started afresh.
 */
import { ConsentFlow } from '@/config/consentTypes';
import { analytics } from '@/services/analytics/analytics';
import { unregister } from '@/services/client/unregister';
import {
  changeTenant,
  currentRoute,
  fireEvent,
  openApp,
  press,
  screen,
  servers,
  settled,
  startApp,
} from '@/testing/app';
import { miskelConsent } from '../miskelConsent';
import { MiskelEconsentPersistance as persistance } from '../miskelEconsentPersistance';
import { resendPaperlessChoice, sendPaperlessChoice } from '../sendPaperlessChoice';

const overWelcome = { navigator: 'preRegistration', via: 'WelcomeScreen' } as const;
const isHolder = "Yes, I'm the Authorized Account Holder";
const isNotHolder = "No, I'm not the Authorized Account Holder";

/**
 * Waits for the button, as it may not be rendered yet when this is called.
 */
const choose = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const stored = async () => [
  await persistance.getMiseklEconsentLevel(),
  await persistance.getMiseklEconsented(),
];
/**
 * Only the params of each mutation are kept, so an empty list means that no choice went out at
 * all.
 */
const sent = () =>
  servers
    .sent('MiseklEconsent')
    .map(({ variables }) => (variables as { input: { params: { consented: string } } }).input.params);

/**
 * Starts the app again, now with a number, and gives back the object that the send functions take.
 * The tests read nothing from its id.
 */
async function register(lineNumber: string) {
  await startApp({ phoneNumber: lineNumber, carrier: 'default' });
  return { id: 'any', lineNumber };
}

beforeEach(async () => {
  // Comes before the start, so that the app comes up with the feature already on.
  changeTenant({ isElectronicConsentEnabled: true });
  await startApp();
});

const newUser = { consentFlow: ConsentFlow.new, followUpScreen: 'PhoneNumberRegistration' } as const;

// Each row holds the title, the button to choose and the stored pair of level and consent. Without
// a button the user declines, which is stored as 'MobileNumber' and 'No'.
test.each([
  ['as the holder', isHolder, ['Account', 'Yes']],
  ['for the own number', isNotHolder, ['MobileNumber', 'Yes']],
  ['not at all', undefined, ['MobileNumber', 'No']],
])('a new user goes paperless %s, and on to the user agreement', async (_, who, expected) => {
  await openApp({ ...overWelcome, route: 'ElectronicConsentScreen', params: newUser });
  if (who) {
    await press('allow-button');
    await choose(who);
    // Saying who one is doesn't suffice: the button stays disabled until the consent box is ticked
    // as well.
    expect(await screen.findByTestId('allow-button')).toBeDisabled();
    await press('consent-button-0');
    await press('allow-button');
  } else await press('not-now-button');
  expect(await stored()).toEqual(expected);
  expect(currentRoute()).toMatchObject({
    name: 'ConsentScreen',
    params: { ...newUser, parentRouteName: 'ElectronicConsentScreen' },
  });
  // There is no registered number yet, so the choice must wait on the device.
  expect(sent()).toEqual([]);
});

test('the choice is sent after the registration, or else at the next start', async () => {
  const events = jest.spyOn(analytics, 'trackEvent');
  await persistance.setMiseklEconsent({ level: 'Account', consented: 'Yes' });
  const install = await register('2025550143');
  servers.isReachable = false;
  // The failure reaches the caller, and the choice stays unsent, which the resending below depends
  // on.
  await expect(sendPaperlessChoice(install)).rejects.toThrow();

  servers.isReachable = true;
  await resendPaperlessChoice(install);
  // The second call must find nothing left to send: the list below holds one entry, not two.
  await resendPaperlessChoice(install);
  expect(sent()).toEqual([
    {
      level: 'Account',
      consented: 'Yes',
      mobileNumber: '2025550143',
      date: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(Z|[+-]\d\d:\d\d)$/),
    },
  ]);

  // Drops the calls made so far, so that the next check sees those of one sending alone.
  events.mockClear();
  await sendPaperlessChoice(install);
  // The outer list must match in length, so exactly one event is allowed. Its extra trackers may
  // be there, as toMatchObject passes over properties that aren't named.
  expect(events.mock.calls).toMatchObject([[{ name: ' Authorized account holder for opt-in selected' }]]);
  events.mockRestore();
});

test('nothing is sent before a choice, nor for other tenants', async () => {
  const { lineNumber } = await register('2025550143');
  // False stands for nothing sent: here no choice is stored, and below one is stored but the
  // tenant has the feature off.
  expect(await miskelConsent(lineNumber)).toBe(false);
  await persistance.setMiseklEconsent({ level: 'Account', consented: 'Yes' });
  changeTenant({ isElectronicConsentEnabled: false });
  expect(await miskelConsent(lineNumber)).toBe(false);
  expect(sent()).toEqual([]);
});

test('a registered user who opts out stays on the screen until the gateway has taken it', async () => {
  // With this number the sending fails, with the number registered further down it succeeds. That
  // is how one test covers both ends.
  await register('2025550191');
  await openApp({ ...overWelcome, route: 'EconsentAuthorisation' });
  await press('allow-button');
  expect(screen.getByText('Something went wrong, please try again.')).toBeOnTheScreen();
  // What was said to have failed isn't done at the next start.
  expect(await persistance.isUnsent()).toBe(false);

  // The first registration has to be gone before the app starts with the other number.
  await settled(unregister);
  await register('2025550143');
  await choose(isHolder);
  await press('allow-button');
  // Opting out keeps the level that was chosen and turns only the consent to 'No'.
  expect(await stored()).toEqual(['Account', 'No']);
  expect(await persistance.isUnsent()).toBe(false);
  expect(currentRoute().name).toBe('WelcomeScreen');
});
