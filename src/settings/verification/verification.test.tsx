/*
 * Tests the email verification through the whole app, against the test servers and a simulated
 * phone. The tests start at the account settings, go on to the form by pressing the address, and
 * then check the screen, the phone's alerts, the route or the store.
 */
import { phone } from '@/platform/phone/phone';
import { answer, currentRoute, openApp, press, screen, servers, state, type } from '@/testing/app';

async function open(): Promise<void> {
  await openApp({
    account: 'dan@example.com',
    via: 'SettingsStackNavigator',
    route: 'AccountSettings',
    params: { isTabBarShown: false },
  });
  await press(/dan@example.com/);
}

/**
 * The field is found by its placeholder, which is why '000000' appears here as a name and not as a
 * code.
 */
async function verify(code: string): Promise<void> {
  await type('000000', code);
  await press('verify-button');
}

test('each refusal is told under the field until the code changes', async () => {
  await open();
  for (const [code, message] of [
    ['999999', /not valid/],
    ['222222', /locked for 30 minutes/],
    ['333333', /An issue has occurred/],
  ] as const) {
    await verify(code);
    expect(screen.getByText(message)).toBeOnTheScreen();
    // Five digits do two jobs: the change clears the message, and the short code leaves Verify
    // disabled for the check after the loop.
    await type('000000', '12345');
    expect(screen.queryByText(message)).toBeNull();
  }
  expect(screen.getByTestId('verify-button')).toBeDisabled();
});

test('a good code counts even when the install can’t be refreshed', async () => {
  await open();
  // Breaks only the refresh that follows a successful check. `verifyCode` swallows that failure,
  // so the alert and the store must still show a verified user.
  servers.cutOff.add('getAppInstallInfo');
  await verify('123456');
  expect(phone.showing).toMatchObject({ message: 'Your email has been verified.' });
  await answer('OK');
  expect(currentRoute().name).toBe('AccountSettings');
  expect(state().registration).toMatchObject({ user: { verified: true } });
});

test('the user hears whether the code was sent', async () => {
  await open();
  await press('Send Code');
  expect(phone.showing).toMatchObject({ title: 'Verification Code Sent' });
  await answer('OK');
  // Cut off only now, so that the first press shows the success and the second the failure.
  servers.cutOff.add('sendEmailVerificationCode');
  await press('Send Code');
  expect(phone.showing).toMatchObject({ title: 'An issue has occurred' });
});
