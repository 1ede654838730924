// @tenant ulmoraTotalDeviceProtection @system android
import { phone } from '@/platform/phone/phone';
import { allowConsole, answer, openApp, press, screen } from '@/testing/app';

// In a file of its own: once the SDK runs, it stays on.
test('tests that can’t start say so, and are started anew at the next press', async () => {
  allowConsole('Error running tests:');
  const initialize = 'RNQBHardwareTests.initialize';
  phone.fail(initialize, new Error('No connection'));
  await openApp({
    account: 'hana@example.com',
    via: 'DiagnosticsViewModalStack',
    route: 'DeviceDiagnosticsModalScreen',
  });
  // Set up again, so that the start made by the press has to fail too.
  phone.fail(initialize, new Error('No connection'));
  await press('Continue');
  expect(phone.showing).toMatchObject({ title: 'Something went wrong' });
  await answer('OK');
  phone.hardwareTests.prepare({ TOUCH_SCREEN: 'fail' });
  // No new failure is set up for this press, so the tests must run. The touch screen test fails in
  // them, and the offer to retake it proves that they did.
  await press('Continue');
  expect(await screen.findByText('Retake Failed Test (3 Left)')).toBeVisible();
});
