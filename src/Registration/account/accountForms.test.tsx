/*
 * Drives the app through registration and sign-in as a user would, with servers whose answers can
 * be held back or cut off. A test picks the provider, opens a route, types into fields by position
 * and presses buttons by title. It then checks the current route, the level of the registration or
 * what the fields hold.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { phone } from '@/platform/phone/phone';
import { cacheYorvaneCustomerInfo, getYorvaneCustomerInfoCache } from '@/services/account/customerInfo';
import {
  allowConsole,
  currentRoute,
  fireEvent,
  followLinks,
  goTo,
  openApp,
  pass,
  press,
  screen,
  servers,
  settled,
  state,
} from '@/testing/app';

const overWelcome = { navigator: 'preRegistration', via: 'WelcomeScreen' } as const;
const { carriers } = whiteLabelConfiguration;
const password = 'Rainy-Day7!';

/**
 * An empty text skips its field and leaves what it holds: fill('', '', 'x') changes field 2 alone.
 * It can't be used to clear a field.
 */
const fill = async (...texts: string[]) => {
  for (const [position, text] of texts.entries()) {
    if (text) await fireEvent.changeText(screen.getByTestId(`form-field-${position}`), text);
  }
};
/**
 * A field that isn't on the screen gives undefined in its place.
 */
const values = () => [0, 1, 2, 3, 4].map((at) => screen.queryByTestId(`form-field-${at}`)?.props.value);
const registrationLevel = () => {
  const { registration } = state();
  return registration.registered ? registration.level : undefined;
};

/**
 * Sets no multiFactorAuth for registration, so formVariant picks the registration form without
 * codes. It has to run before the app opens.
 */
const useAccountsOn = (authProvider: 'okta' | 'server-core') =>
  jest.replaceProperty(carriers, 'default', {
    ...carriers.default,
    registration: { authProvider, onboarding: 'user' },
  });

test('a refused registration says why, keeps what was typed, and can be sent again', async () => {
  allowConsole(/Registration has ended/);
  useAccountsOn('okta');
  // Stands for a sign-up under way. Success has to clear it from the cache, which the last line of
  // the test checks.
  const customerInfo = { address: {}, lineNumber: null, email: 'mia@example.com', token: 'x' };
  await cacheYorvaneCustomerInfo(customerInfo as never);
  await openApp({ ...overWelcome, route: 'Registration', params: { onSuccessAction: 'goBack' } });
  const typed = ['Mia', 'Roth', 'cora@example.com', password, '(202) 555-0150'];
  await fill(...typed);
  await press('Create Account');
  expect(screen.getByText('This email already exists. Please login.')).toBeOnTheScreen();
  expect(values()).toEqual(typed);

  // Retypes the email alone: the second attempt succeeds with the other four texts that the form
  // has kept.
  await fill('', '', 'mia-roth@example.com');
  await press('Create Account');
  expect(registrationLevel()).toBe('user');
  expect(currentRoute().name).toBe('WelcomeScreen');
  expect(await getYorvaneCustomerInfoCache()).toBeNull();
});

test('what was typed goes along to the sign-in form and back', async () => {
  useAccountsOn('okta');
  await openApp({ ...overWelcome, route: 'Registration', params: { onSuccessAction: 'goBack' } });
  // The last name is left empty on purpose. The sign-in form fills it with '*' and has to hand it
  // back as '', not as the filler.
  await fill('Mia', '', 'mia@example.com', 'half a password', '(202) 555-0150');
  await press('I Have An Account');
  expect(currentRoute()).toMatchObject({ name: 'SignIn', params: { onSuccessAction: 'goBack' } });
  await press("I Don't Have An Account");
  expect(values()).toEqual(['Mia', '', 'mia@example.com', 'half a password', '(202) 555-0150']);
});

test('a link opens after the sign-in that is awaited, and only then', async () => {
  useAccountsOn('okta');
  await openApp({ registered: true, route: 'SignIn', params: { onSuccessAction: 'goBack' } });
  await followLinks();
  await fill('', '', 'cora@example.com', password, '2025550103');
  // Holds the server's answer, so that the link arrives while the sign-in is still running.
  const release = servers.hold('registerOrSignInUsingOkta');
  await press('Continue');
  jest.useFakeTimers();
  await settled(() => phone.openLink('quenby://home/home/'));
  await pass(1000);
  // A second after the link the form still stands; the app moves on once the answer is released.
  expect(currentRoute().name).toBe('SignIn');
  await settled(release);
  await pass(1000);
  expect(registrationLevel()).toBe('user');
  expect(currentRoute().name).toBe('PostRegistrationScreen');
});

test('a screen that opens meanwhile stays when the account is there', async () => {
  useAccountsOn('okta');
  await openApp({
    phoneNumber: '2025550150',
    via: 'SettingsStackNavigator',
    route: 'AccountSettings',
    params: { isTabBarShown: false },
  });
  await press('Register');
  await fill('Mia', 'Roth', 'mia-roth@example.com', password);
  const release = servers.hold('registerForOkta');
  await press('Create Account');
  // Leaves the form while its request is held. It is then no longer focused, so for an action
  // other than 'postOnboarding' success ends the pending sign-up without navigating.
  await goTo('DeleteAccountScreen');
  await settled(release);
  expect(registrationLevel()).toBe('user');
  expect(currentRoute().name).toBe('DeleteAccountScreen');
});

test('a phone number that can’t be right is not locked', async () => {
  useAccountsOn('okta');
  await openApp({ ...overWelcome, route: 'SignIn', params: { phoneNumber: '202' } });
  // Field 4 is the phone number, because the two hidden names count as fields 0 and 1. '202' fails
  // the validation and must stay editable.
  expect(screen.getByTestId('form-field-4').props.editable).not.toBe(false);
  // Takes the first app down, so that the second opening starts with its own params.
  await screen.unmount();
  await openApp({ ...overWelcome, route: 'SignIn', params: { phoneNumber: '2025550150' } });
  expect(screen.getByTestId('form-field-4').props.editable).toBe(false);
});

test('a phone number that a refused sign-in has used can still be corrected', async () => {
  useAccountsOn('okta');
  await openApp({ ...overWelcome, route: 'SignIn' });
  await fill('', '', 'cora@example.com', 'Rainy-Day8!', '2025550103');
  await press('Continue');
  expect(screen.getByText('Invalid email or password')).toBeOnTheScreen();
  await press("I Don't Have An Account");
  // The typed number has now reached the registration form as a route param, which alone doesn't
  // lock it: that also takes a registered install, and a refused sign-in must not leave one.
  expect(screen.getByTestId('form-field-4').props.editable).not.toBe(false);
});

// The number is the position of the email field: 2 after the hidden names, 0 where there are none.
test.each([
  ['okta', 2],
  ['server-core', 0],
] as const)(
  'a sign-in at %s that fails without a network says so, and can be sent again',
  async (at, first) => {
    useAccountsOn(at);
    await openApp({ ...overWelcome, route: 'SignIn' });
    // For 'okta' this spreads two empty texts, which fill skips, so the hidden names keep their
    // filler. The space after the address is deliberate: it must not hinder the sign-in.
    await fill(...Array(first).fill(''), 'cora@example.com ', password, '2025550103');
    servers.isReachable = false;
    await press('Continue');
    expect(screen.getByText('Something went wrong, please try again.')).toBeOnTheScreen();

    // Nothing is typed again: the same form has to work once the servers can be reached.
    servers.isReachable = true;
    await press('Continue');
    expect(registrationLevel()).toBe('user');
  },
);
