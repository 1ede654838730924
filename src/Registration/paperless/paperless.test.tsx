import { act, fireEvent, screen } from '@testing-library/react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { unregister } from '@/services/client/unregister';
import { ConsentFlow } from '@/services/consent/consentTypes';
import { registerNewAppInstall } from '@/services/registration/registerAppInstall';
import { currentRoute, openRoute, startServices } from '@/testing/openRoute';
import { ElectronicConsentStack } from '../ElectronicConsentStack';
import { resendPaperlessChoice, sendPaperlessChoice } from '../sendPaperlessChoice';
import { miskelConsent } from './miskelConsent';
import { MiskelEconsentPersistance as persistance } from './miskelEconsentPersistance';

const { servers } = startServices();
const settled = () => act(() => servers.idle());
const tenant = { isElectronicConsentEnabled: undefined, ...whiteLabelConfiguration };
const isHolder = "Yes, I'm the Authorized Account Holder";
const isNotHolder = "No, I'm not the Authorized Account Holder";

const press = async (testID: string) => {
  await fireEvent.press(await screen.findByTestId(testID));
  await settled();
};
const choose = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const stored = async () => [
  await persistance.getMiseklEconsentLevel(),
  await persistance.getMiseklEconsented(),
];
const sent = () =>
  servers
    .sent('MiseklEconsent')
    .map(({ variables }) => (variables as { input: { params: { consented: string } } }).input.params);

async function register(lineNumber: string) {
  await act(async () => {
    await registerNewAppInstall(lineNumber, 'default');
    await servers.idle();
  });
  return { id: 'any', lineNumber };
}

beforeEach(async () => {
  await act(async () => {
    await unregister();
    await servers.idle();
  });
  servers.isReachable = true;
  servers.requests.splice(0);
  phone.reset();
  Object.assign(whiteLabelConfiguration, { isElectronicConsentEnabled: true });
});
afterEach(() => Object.assign(whiteLabelConfiguration, tenant));

const newUser = { consentFlow: ConsentFlow.new, followUpScreen: 'PhoneNumberRegistration' } as const;

test.each([
  ['as the holder', isHolder, ['Account', 'Yes']],
  ['for the own number', isNotHolder, ['MobileNumber', 'Yes']],
  ['not at all', undefined, ['MobileNumber', 'No']],
])('a new user goes paperless %s, and on to the user agreement', async (_, who, expected) => {
  await openRoute(ElectronicConsentStack, 'ElectronicConsentScreen', newUser, 'ConsentScreen');
  if (who) {
    await press('allow-button');
    await choose(who);
    expect(await screen.findByTestId('allow-button')).toBeDisabled();
    await press('consent-button-0');
    await press('allow-button');
  } else await press('not-now-button');
  expect(await stored()).toEqual(expected);
  expect(currentRoute()).toMatchObject({
    name: 'ConsentScreen',
    params: { ...newUser, parentRouteName: 'ElectronicConsentScreen' },
  });
  expect(sent()).toEqual([]);
});

test('the choice is sent after the registration, or else at the next start', async () => {
  const events = jest.spyOn(analytics, 'trackEvent');
  await persistance.setMiseklEconsent({ level: 'Account', consented: 'Yes' });
  const install = await register('2025550143');
  servers.isReachable = false;
  await expect(sendPaperlessChoice(install)).rejects.toThrow();

  servers.isReachable = true;
  await resendPaperlessChoice(install);
  await resendPaperlessChoice(install);
  expect(sent()).toEqual([
    {
      level: 'Account',
      consented: 'Yes',
      mobileNumber: '2025550143',
      date: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(Z|[+-]\d\d:\d\d)$/),
    },
  ]);

  events.mockClear();
  await sendPaperlessChoice(install);
  expect(events.mock.calls).toMatchObject([[{ name: ' Authorized account holder for opt-in selected' }]]);
  events.mockRestore();
});

test('nothing is sent before a choice, nor for other tenants', async () => {
  const { lineNumber } = await register('2025550143');
  expect(await miskelConsent(lineNumber)).toBe(false);
  await persistance.setMiseklEconsent({ level: 'Account', consented: 'Yes' });
  Object.assign(whiteLabelConfiguration, { isElectronicConsentEnabled: false });
  expect(await miskelConsent(lineNumber)).toBe(false);
  expect(sent()).toEqual([]);
});

test('a registered user who opts out stays on the screen until the gateway has taken it', async () => {
  await register('2025550191');
  await openRoute(ElectronicConsentStack, 'EconsentAuthorisation', undefined);
  await press('allow-button');
  expect(screen.getByText('Something went wrong, please try again.')).toBeOnTheScreen();
  expect(await persistance.isUnsent()).toBe(true);

  await act(async () => {
    await unregister();
    await servers.idle();
  });
  await register('2025550143');
  await choose(isHolder);
  await press('allow-button');
  expect(await stored()).toEqual(['Account', 'No']);
  expect(await persistance.isUnsent()).toBe(false);
  expect(currentRoute()?.name).toBe('WelcomeScreen');
});
