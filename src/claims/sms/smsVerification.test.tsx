/*
 * Takes the whole app through SMS verification, from the request for a code to the claim,
 * including the ways it can fail. The phone number or the code that is entered decides how the
 * fake gateway answers.
 */
import { currentRoute, goBack, openApp, press, screen, tracked, type } from '@/testing/app';
import { maskLineNumber } from './useMaskedLineNumber';

const connection = /An issue with your connection occurred/;

async function askForCode(phoneNumber = '2025550143') {
  await openApp({ phoneNumber, route: 'ClaimsSMSRequestScreen' });
  // Only the ending is shown: 2025550143 gives "0143".
  expect(screen.getByText(`(***) ***-${phoneNumber.slice(-4)}`)).toBeOnTheScreen();
  await press('Send Code');
}

async function enter(code: string) {
  await type('sms-code-input', code);
  await press('Next');
}

// The first code is refused and the second makes the request fail, so they differ in both the
// message and the tracked error.
test.each([
  ['9', /This code doesn't match our records/, 'Could not verify code'],
  ['222222', connection, 'Server error'],
])('after the failure of %s the right code goes on to the claim', async (code, message, error) => {
  await askForCode();
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await enter(code);
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(tracked('SMS verification failed')).toMatchObject([{ extras: { error } }]);
  await press('Retry Verification');
  await enter('123456');
  expect(currentRoute().name).toBe('ClaimsPrimer');
  // The used code screen is gone from the stack, so back leads to the dashboard.
  await goBack();
  expect(currentRoute().name).toBe('DashboardScreen');
});

test('a code that is not sent says so', async () => {
  await askForCode('2025550127');
  expect(screen.getByText(connection)).toBeOnTheScreen();
  expect(tracked('Send SMS failed')).toMatchObject([{ extras: { error: 'Could not send SMS code' } }]);
});

// A number of exactly four characters would be shown whole if its ending were, so it is left out.
test.each(['1234', null])('the number %s shows nothing of itself', (number) => {
  expect(maskLineNumber(number)).toBe('(***)\u00a0***-');
});
