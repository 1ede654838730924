// @system android

import { phone } from '@/platform/phone/phone';
import { setCarrierId } from '@/services/carrier';
import {
  currentRoute,
  expectConsole,
  goBack,
  openApp,
  press,
  screen,
  servers,
  state,
  type,
  waitFor,
} from '@/testing/app';

/**
 * Reads the state afresh at each call, so the same helper can be used before and after the app
 * switches navigators.
 */
const navigator = () => state().navigation.navigator;

/** With a partner whose phones can be locked. */
async function registerPhone() {
  await openApp({ navigator: 'preRegistration', route: 'PhoneNumberRegistration' });
  await type('form-field-0', '2025550143');
  await press('continue-btn');
}

// Runs ahead of the test body, so the carrier is set by the time registerPhone opens the app.
beforeEach(() => setCarrierId('lorvesk'));

test('a new phone is offered the lock, and only its buttons lead on', async () => {
  await registerPhone();
  await waitFor(() => expect(currentRoute().name).toBe('DeviceLockScreen'));
  // The screen's usePreventRemove(true) holds back this step, so the route has to be unchanged
  // afterwards.
  await goBack();
  expect(currentRoute().name).toBe('DeviceLockScreen');

  await press(await screen.findByText('Activate'));
  expect(navigator()).toBe('Tabs');
  expect(phone.facts.isDeviceAdmin).toBe(true);
});

test('a phone that can’t be asked about its rights is registered all the same, once', async () => {
  // The failure is in place before registration starts, so the flow meets it on its way and has to
  // reach the tabs without the lock offer.
  phone.fail('QuenbyDiagnostics.registerForDeviceAdminPermissionChanges', new Error('Broken'));
  expectConsole(/device lock: Broken/);
  await registerPhone();
  expect(navigator()).toBe('Tabs');
  // Exactly one request shows that the error didn't make the registration run a second time.
  expect(servers.sent('createAppInstall')).toHaveLength(1);
});
