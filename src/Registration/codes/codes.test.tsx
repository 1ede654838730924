/*
 * Walks through sign-up and sign-in by one-time code as a user would, from the choice of method to
 * the screen after the code. The helpers open a route, type and press; the checks then read the
 * screen, the current route, the recorded requests or the app state. The code typed picks the
 * gateway's answer: 123456 is accepted, 111111 has expired, and 444444 is accepted without a
 * customer token. Each test starts the app anew and resets the codes, because attempts and resends
 * are counted.
 */
import { act } from '@testing-library/react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { identityProviderSdk } from '@/platform/identityProvider';
import { getYorvaneCustomerInfoCache } from '@/services/account/customerInfo';
import { resetOneTimeCodes } from '@/services/account/oneTimeCodes';
import { analytics } from '@/services/analytics/analytics';
import {
  currentRoute,
  expectConsole,
  fireEvent,
  goBack,
  goTo,
  openApp,
  press,
  screen,
  servers,
  settled,
  startApp,
  state,
  type,
} from '@/testing/app';

/**
 * The part that the `openApp` calls share; they differ in route and parameters.
 */
const overWelcome = { navigator: 'preRegistration', via: 'WelcomeScreen' } as const;
const { carriers } = whiteLabelConfiguration;

/**
 * The masked address differs from the real one, so a test can tell which of them a screen shows.
 */
const contacts = {
  providedContacts: { email: 'mia@example.com' },
  maskedContacts: { email: 'm•••@example.com', lineNumber: '•••-0143' },
};

/**
 * Not a hook, despite its name. It replaces the carrier's whole `registration` block and has to
 * run before the app is opened. With true a right code leads to the contact details, with false to
 * the choice of a password.
 */
const useCarrierThat = (requireCustomerContactInfo: boolean) =>
  jest.replaceProperty(carriers, 'default', {
    ...carriers.default,
    registration: {
      authProvider: 'okta',
      onboarding: 'user',
      multiFactorAuth: true,
      requireCustomerContactInfo,
    },
  });

/**
 * Hands the whole code over in one change, as the system does when it fills it in.
 */
const enter = async (code: string) => {
  await fireEvent.changeText(screen.getByTestId('code-input'), code);
  await press('Continue');
};
/**
 * The field shows what the presenter holds, so this tells whether a code was cleared or kept.
 */
const typedCode = () => screen.getByTestId('code-input').props.value;

/** Has a code sent, and opens the screen that takes it. */
async function askForCode() {
  // The e-mail method is already chosen, so one press sends the code. That is the first code in
  // the counts below.
  await openApp({ ...overWelcome, route: 'MFAOptionsScreen', params: { ...contacts, mfaType: 'EMAIL' } });
  await press('Send Code');
}

beforeEach(async () => {
  await startApp();
  await resetOneTimeCodes();
});

test('the button that sends a code takes no second press until the answer is there', async () => {
  // The answer is held back until `release` is called; otherwise the busy state would be over
  // before it could be checked.
  const release = servers.hold('sendMfaCode');
  await openApp({ ...overWelcome, route: 'MFAOptionsScreen', params: { ...contacts, mfaType: 'EMAIL' } });
  const button = screen.getByRole('button', { name: 'Send Code' });
  await press(button);
  expect(button).toBeBusy();
  expect(button).toBeDisabled();
  await settled(release);
  expect(currentRoute().name).toBe('MFACodeScreen');
});

test('a right code leads to the contact details, and the next start would go on there', async () => {
  useCarrierThat(true);
  const events = jest.spyOn(analytics, 'trackEvent');
  await askForCode();

  // Five digits are turned down on the device: no request goes out, and the digits stay so that
  // the missing one can be added.
  await enter('12345');
  expect(screen.getByText('Invalid code. Please try again.')).toBeOnTheScreen();
  expect(typedCode()).toBe('12345');
  expect(servers.sent('CheckMfaVerificationCode')).toEqual([]);

  // A full code does reach the gateway. Its refusal is shown in its own words, and the field is
  // emptied.
  await enter('111111');
  expect(screen.getByText('This code has expired. Please ask for a new one.')).toBeOnTheScreen();
  expect(typedCode()).toBe('');

  // The code itself is accepted here, but the request after it fails, so the general message
  // appears.
  servers.cutOff.add('customerContactInfo');
  await enter('123456');
  expect(screen.getByText('Something went wrong, please try again.')).toBeOnTheScreen();
  servers.cutOff.clear();
  // The form still has the token of this code and goes straight to the step that failed.
  await enter('123456');
  const { name, params } = currentRoute();
  expect(name).toBe('OnboardingContactInfoScreen');
  const customerInfo = await getYorvaneCustomerInfoCache();
  expect(customerInfo).toMatchObject({ email: 'mia@example.com', token: expect.any(String) });
  expect(params).toEqual({ customerInfo });
  // Two attempts: 111111 and the first 123456. The five digits were not submitted, and the
  // repeated 123456 was not checked again. The one passcode is that of `askForCode`.
  expect(events).toHaveBeenLastCalledWith({
    name: 'One-time passcode verification completed',
    extras: {
      'Attempts count': 2,
      'Flow name': 'Registration',
      'Passcode count': 1,
      'Verification type': 'Email',
    },
  });
});

test('a customer who is known by a phone number signs up with the code that goes there', async () => {
  useCarrierThat(true);
  await openApp({ ...overWelcome, route: 'Registration' });
  await press('Phone number');
  // Typed with brackets, a space and a dash; the customer info below must hold the bare digits.
  await type('Phone Number textfield.', '(202) 555-0150');
  await press('Continue');
  await press('Send Code');
  await enter('123456');
  const { name, params } = currentRoute();
  expect(name).toBe('OnboardingContactInfoScreen');
  expect(params).toMatchObject({ customerInfo: { lineNumber: '2025550150' } });
});

test('a sign-up that follows one of another customer shows its own contacts', async () => {
  useCarrierThat(true);
  // Stands for the earlier customer, whose contact screen is opened first and stays behind the new
  // sign-up.
  const address = { address1: null, address2: null, city: null, state: null, zip: null };
  const customerInfo = { address, lineNumber: null, email: 'cora@example.com', token: '' };
  await openApp({ ...overWelcome, route: 'OnboardingContactInfoScreen', params: { customerInfo } });
  await goTo('MFAOptionsScreen', { ...contacts, mfaType: 'EMAIL' });
  await press('Send Code');
  await enter('123456');
  // The address has to be that of the new sign-up, not the one that the first screen was opened
  // with.
  expect(screen.getByText('mia@example.com')).toBeOnTheScreen();
});

test('an accepted code without a customer token says that something went wrong', async () => {
  // The form logs this with `console.error`, so the test has to announce it.
  expectConsole('Token not returned after verification');
  await askForCode();
  await enter('444444');
  expect(screen.getByText('Something went wrong, please try again.')).toBeOnTheScreen();
});

test('after two more codes the link offers a call; a lost connection doesn’t count', async () => {
  await askForCode();
  // With no connection the gateway's words don't come back and the count of codes doesn't rise, so
  // `resendCode` reports that the server wasn't reached. The button unlocks at once and both
  // resends are left.
  servers.isReachable = false;
  await press('Resend');
  expect(screen.getByText('Something went wrong, please try again.')).toBeOnTheScreen();
  servers.isReachable = true;

  // The spy records the timers, so that the test can end a pause without waiting for it.
  const clock = jest.spyOn(global, 'setTimeout');
  const passPause = () =>
    act(async () => {
      // 4000 is the pause in `useResendLimit` and has to change with it; other timers are left
      // alone. Clearing the calls afterwards keeps a later `passPause` from running the same
      // callback again.
      for (const [end, pause] of clock.mock.calls) if (pause === 4000) (end as () => void)();
      clock.mockClear();
    });
  await press('Resend');
  // This press falls into the pause, when the button is disabled. The two requests are the first
  // code and one resend.
  await press('Resend');
  expect(servers.sent('sendMfaCode')).toHaveLength(2);
  await passPause();
  await press('Resend');
  await passPause();
  // The first code and two resends. The count has now reached its limit, so the button offers
  // support instead.
  expect(servers.sent('sendMfaCode')).toHaveLength(3);
  expect(screen.getByText('Contact Technical Support')).toBeOnTheScreen();
  clock.mockRestore();
});

test('a sign-in is complete once its code is right', async () => {
  useCarrierThat(false);
  await openApp({ ...overWelcome, route: 'SignIn' });
  // The spaces around the address must be gone in the user's state below.
  await fireEvent.changeText(screen.getByPlaceholderText('Enter Email'), ' cora@example.com ');
  await fireEvent.changeText(screen.getByPlaceholderText('Enter Password'), 'Rainy-Day7!');
  await press('Continue');
  // The password alone doesn't sign the user in; the code screen comes first.
  expect(currentRoute()).toMatchObject({ name: 'MFACodeScreen', params: { authMode: 'signIn' } });
  await enter('123456');
  const { registration, navigation } = state();
  expect(registration).toMatchObject({ level: 'user', user: { email: 'cora@example.com' } });
  expect(navigation.navigator).toBe('Tabs');
});

describe('the new password', () => {
  const email = 'miranda@example.com';
  // Serves the screen for a new password and the sign-in alike, since both have this placeholder
  // and button.
  const tryPassword = async (password: string) => {
    await fireEvent.changeText(screen.getByPlaceholderText('Enter Password'), password);
    await press('Continue');
  };

  test('must not hold a part of the e-mail address, and the screen says so', async () => {
    await openApp({ ...overWelcome, route: 'MFAPasswordScreen', params: { email } });
    // Matches the name in the address although the capital differs, so case must not matter.
    await tryPassword('Miranda-77!');
    expect(screen.getByText('The password must not contain parts of your email.')).toBeOnTheScreen();
    // The password is refused on the device: nothing but the version check of the start has been
    // requested.
    expect(servers.requests.map(({ operation }) => operation)).toEqual(['minimumVersion']);
  });

  test('can be left for the choice of a code, past the one that is used up', async () => {
    useCarrierThat(false);
    await askForCode();
    await enter('123456');
    expect(currentRoute().name).toBe('MFAPasswordScreen');
    // One step back passes over the code screen, whose code has been spent.
    await goBack();
    expect(currentRoute().name).toBe('MFAOptionsScreen');
  });

  test('leads to the sign-in when an attempt that failed half-way has left an account', async () => {
    useCarrierThat(false);
    await askForCode();
    await enter('123456');
    // Fails the sign-in that follows the creation of the account, and just once, so that the later
    // sign-in can succeed.
    jest.spyOn(identityProviderSdk, 'signIn').mockRejectedValueOnce(new Error('No connection'));
    await tryPassword('Rainy-Day7!');
    expect(screen.getByText('Something went wrong, please try again.')).toBeOnTheScreen();
    // The same attempt would be taken for one whose answer was lost.
    await tryPassword('Windy-Day8!');
    expect(screen.getByText('This email already exists. Please login.')).toBeOnTheScreen();

    await press('Sign In');
    await fireEvent.changeText(screen.getByPlaceholderText('Enter Email'), 'mia@example.com');
    // The account was made with the first password, so that is the one that works here; the second
    // was refused.
    await tryPassword('Rainy-Day7!');
    await enter('123456');
    const { registration, navigation } = state();
    expect(registration).toMatchObject({ level: 'user', user: { email: 'mia@example.com' } });
    expect(navigation.navigator).toBe('Tabs');
  });
});
