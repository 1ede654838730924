import '@/testing/onAndroid';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { storePromise } from '@/services/appStore';
import { setCarrierId } from '@/services/carrier';
import { unregister } from '@/services/client/unregister';
import { currentScreen, goBack, openOnboarding, startOnboarding } from '@/testing/openOnboarding';

const { servers, settled } = startOnboarding();
const navigator = async () => (await storePromise).getState().navigation.navigator;

/** With a partner whose phones can be locked. */
async function registerPhone() {
  await openOnboarding('PhoneNumberRegistration');
  await fireEvent.changeText(await screen.findByTestId('form-field-0'), '2025550143');
  await fireEvent.press(screen.getByTestId('continue-btn'));
}

beforeEach(async () => {
  await act(async () => {
    await unregister();
    await servers.idle();
  });
  servers.requests.splice(0);
  phone.reset('android');
  await setCarrierId('lorvesk');
});

test('a new phone is offered the lock, and only its buttons lead on', async () => {
  await registerPhone();
  await waitFor(() => expect(currentScreen().name).toBe('DeviceLockScreen'));
  await goBack();
  expect(currentScreen().name).toBe('DeviceLockScreen');

  await fireEvent.press(await screen.findByText('Activate'));
  await settled();
  expect(await navigator()).toBe('Tabs');
  expect(phone.facts.isDeviceAdmin).toBe(true);
});

test('a phone that can’t be asked about its rights is registered all the same, once', async () => {
  phone.fail('QuenbyDiagnostics.registerForDeviceAdminPermissionChanges', new Error('Broken'));
  await registerPhone();
  await waitFor(async () => expect(await navigator()).toBe('Initial'));
  expect(servers.sent('createAppInstall')).toHaveLength(1);
});
