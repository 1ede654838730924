/*
 * Walks through both password resets, the newer and the older, in the running app with test
 * servers behind it. The full paths come first, up to the return to the welcome screen; then come
 * refused codes, a lost connection and a failure without a known text. What the user reads, what
 * the servers received and what analytics was told are checked side by side, as the two flows
 * share their logic but not all their texts.
 */
import { act } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import {
  allowConsole,
  answer,
  currentRoute,
  fireEvent,
  goBack,
  openApp,
  press,
  screen,
  servers,
  settled,
  type,
} from '@/testing/app';

const overWelcome = { navigator: 'preRegistration', via: 'WelcomeScreen' } as const;
const email = 'cora@example.com';
const appBrandingKey = 'other';
/**
 * Stands both for a lost connection and, in the older reset, for a failure it has no text for.
 */
const connectionText = 'An error occurred, please check your connection and try again';

const typeCode = (code: string) => type('code-input', code);
const pressOk = () => answer('Ok');

test('an e-mailed code leads to a new password, and back to where the reset was opened', async () => {
  await openApp({ ...overWelcome, route: 'PasswordResetEmailSubmissionScreen', params: { appBrandingKey } });
  // The blanks must be gone from the request checked below.
  await type('Enter Email', ` ${email} `);
  await press('Continue');
  expect(servers.sent('startPasswordReset')[0]?.variables).toEqual({ email, appBrandingKey });

  await typeCode('123456');
  await press('Continue');
  // Looked up once and used for every try, so the fields have to stay mounted in between. The
  // first is the password, the second its confirmation.
  const fields = screen.getAllByPlaceholderText('Enter Password');
  const choose = async (...typed: [string, string]) => {
    for (const [place, field] of fields.entries()) await fireEvent.changeText(field, typed[place] ?? '');
    await press('Continue');
  };
  // Refused because 'Example' also occurs in the address, in small letters.
  await choose('Example12!', 'Example12!');
  expect(screen.getByText('No parts of your username')).toBeOnTheScreen();
  await choose('Sunny-Day7!', 'Sunny-Day8!');
  expect(screen.getByText('Password does not match confirmation field')).toBeOnTheScreen();
  // Neither mistake may cost a request: both are caught on the device.
  expect(servers.sent('resetPassword')).toEqual([]);

  servers.isReachable = false;
  await choose('Sunny-Day7!', 'Sunny-Day7!');
  expect(screen.getByText(connectionText)).toBeOnTheScreen();
  servers.isReachable = true;
  // Nothing is typed again: the fields must have kept their content through the failure.
  await press('Continue');
  expect(phone.showing).toMatchObject({ title: 'Password has been reset.' });
  await pressOk();
  expect(currentRoute().name).toBe('WelcomeScreen');
});

test('whoever goes back while the code is on its way stays there', async () => {
  // The screen to be replaced is gone by the time the answer arrives, so the navigation complains.
  // That is expected here.
  allowConsole('Unhandled navigation: REPLACE');
  await openApp({ ...overWelcome, route: 'PasswordResetEmailSubmissionScreen', params: { appBrandingKey } });
  await type('Enter Email', email);
  // Holds back the answer until release is called, which leaves time to go back first.
  const release = servers.hold('startPasswordReset');
  await press('Continue');
  await goBack();
  await settled(release);
  expect(currentRoute().name).toBe('WelcomeScreen');
});

test('the older reset ends the same way', async () => {
  await openApp({ ...overWelcome, route: 'PWResetIntro', params: { appBrandingKey } });
  await type('Enter Email', ` ${email} `);
  await press('Send Code');
  expect(screen.getByText(`Enter the verification code sent to ${email}`)).toBeOnTheScreen();
  await press('Send New Code');
  // A new code is confirmed by an alert, which has to be answered before the test goes on.
  expect(phone.showing).toMatchObject({ message: 'New code sent' });
  await pressOk();

  await type('Enter code', '123456');
  await press('Next');
  await type('Enter a Password', 'Rainy-Day8!');
  await type('Re-enter Password', 'Rainy-Day7!');
  await press('Save Password');
  expect(screen.getByText('Password does not match confirmation field')).toBeOnTheScreen();
  // Only the confirmation is corrected; the password typed before must still be there.
  await type('Re-enter Password', 'Rainy-Day8!');
  await press('Save Password');
  expect(phone.showing).toMatchObject({ title: 'Password Reset Complete' });
  await pressOk();
  expect(currentRoute().name).toBe('WelcomeScreen');
});

const locked = 'Due to excessive attempts, reset code verification is locked for 30 minutes.';

// Each row holds the code, the result told to analytics, the text of the newer screen and that of
// the older. The test servers refuse each code in its own way. The last one has no result, because
// checkCode reports nothing for a code that the gateway calls invalid, and there each screen has
// its own wording.
test.each([
  ['111111', 'Code Expired', 'Code has expired', 'Code has expired'],
  ['222222', 'Too many attempts', locked, locked],
  ['333333', 'Rejected', 'Invalid code, please try again', 'Invalid code, please try again'],
  ['999999', undefined, 'Invalid code. Please try again.', 'Invalid reset code, please try again.'],
])('says why the code %s is refused', async (code, result, text, olderText) => {
  const events = jest.spyOn(analytics, 'trackEvent');
  // Reads the calls when it is called, not when it is defined, so it sees the events of the press.
  const results = () =>
    events.mock.calls
      .filter(([{ name }]) => name === 'Submit verification code tapped')
      .map(([{ extras }]) => extras?.Result);
  await openApp({
    ...overWelcome,
    route: 'PasswordResetVerificationCodeScreen',
    params: { email, appBrandingKey },
  });
  await typeCode(code);
  await press('Continue');
  expect(screen.getByText(text)).toBeOnTheScreen();
  // A refused code is cleared, so the user starts with an empty field.
  expect(screen.getByTestId('code-input').props.value).toBe('');
  expect(results()).toEqual(result ? [result] : []);
  // Must be true for the lock and false for the other three codes.
  expect(events.mock.calls.some(([{ name }]) => name === 'One-time passcode verification failed')).toBe(
    text === locked,
  );

  // Takes the first app down before the older screen is opened with the same code.
  await act(async () => screen.unmount());
  await openApp({ ...overWelcome, route: 'PWResetVerificationCode', params: { email, appBrandingKey } });
  await type('Enter code', code);
  await press('Next');
  expect(screen.getByText(olderText)).toBeOnTheScreen();
});

test('a code that never reached the gateway stays on the screen', async () => {
  await openApp({
    ...overWelcome,
    route: 'PasswordResetVerificationCodeScreen',
    params: { email, appBrandingKey },
  });
  servers.isReachable = false;
  await typeCode('123456');
  await press('Continue');
  expect(screen.getByText(connectionText)).toBeOnTheScreen();
  // The counterpart of the refused codes: nothing was decided about this one, so it needn't be
  // typed again.
  expect(screen.getByTestId('code-input').props.value).toBe('123456');
});

test('the older reset can try a code again after a failure that it doesn’t know', async () => {
  await openApp({ ...overWelcome, route: 'PWResetVerificationCode', params: { email, appBrandingKey } });
  // An error with a message that the app has no case for, unlike the refusals above.
  servers.answer('checkCode', { errors: [{ message: 'Broken' }] });
  await type('Enter code', '123456');
  await press('Next');
  expect(screen.getByText(connectionText)).toBeOnTheScreen();
  await press('Next');
  // Two requests show that the button worked again after the failure, with the code still in
  // place.
  expect(servers.sent('checkCode')).toHaveLength(2);
});
