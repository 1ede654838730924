// @tenant ulmoraTotalDeviceProtection
import { currentRoute, openApp, press, screen, servers, settled, state, type } from '@/testing/app';
import { selectUserData } from '../selectors';

// Opens the list and presses the pending card, so each test starts on the pending screen.
beforeEach(async () => {
  await openApp({ registered: true, via: 'MyDevicesStackNavigator', route: 'PostRegistrationScreen' });
  await press(/Needs Test/);
});

test('a phone that waits for its tests is removed; while that takes, and after a failure, the screen stays', async () => {
  async function remove() {
    await press('Remove Device');
    // The nickname has an apostrophe and the typed text has none, yet the removal must go ahead.
    await type('To remove this from coverage type "Sam’s Phone" below.', 'Sams Phone');
    await press('Remove');
  }
  servers.cutOff.add('deleteDevice');
  await remove();
  expect(screen.getByText('Something went wrong!')).toBeOnTheScreen();
  servers.cutOff.delete('deleteDevice');

  // Held back before the removal starts, so that the overlay can be seen while the request is
  // under way. Only the release lets the screen go back to the list.
  const release = servers.hold('deleteDevice');
  await remove();
  expect(screen.getByTestId('busy-overlay')).toBeOnTheScreen();
  await settled(release);
  expect(currentRoute().name).toBe('PostRegistrationScreen');
  expect(screen.queryByText('Needs Test')).toBeNull();
});

test('an invite that failed can be sent again, but one that went only once', async () => {
  servers.cutOff.add('CreateWebDiagnosticsUrl');
  await press('Resend Invite');
  servers.cutOff.delete('CreateWebDiagnosticsUrl');
  // The button gets its title back only after the failed attempt has ended, which may take longer
  // than the default wait.
  await screen.findByText('Resend Invite', {}, { timeout: 10_000 });
  await press('Resend Invite');
  expect(screen.getByRole('button', { name: 'Invite Sent' })).toBeDisabled();
  const { inventoryId, mobileInventoryId } = selectUserData(state());
  // Looks at the latest request, the one that was sent after the failure.
  expect(servers.sent('CreateWebDiagnosticsUrl').at(-1)?.variables).toMatchObject({
    input: {
      phoneNumber: '2025550131',
      deviceInventoryId: inventoryId,
      deviceIdFromInventory: mobileInventoryId,
    },
  });
});
