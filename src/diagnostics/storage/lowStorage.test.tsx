// @system android
import type { StorageUse } from '@/config/routes/diagnostics';
import { phone } from '@/platform/phone/phone';
import { currentRoute, openApp, press, screen, trackedExtras } from '@/testing/app';

const internal = { storage_used: '57300000000', storage_total: 64e9 };
const open = (params?: StorageUse, system: 'android' | 'ios' = 'android') =>
  openApp({ registered: true, system, route: 'LowStorageAlertScreen', params });
const actions = () => trackedExtras('Alert primary action tapped');

test('without figures of a cloud Android opens its storage settings', async () => {
  const params = { ...internal, cloud_storage_used: '5', cloud_storage_total: '0' };
  await open(params);
  expect(screen.getByText("You're using 57.3 GB of 64 GB")).toBeVisible();
  expect(screen.queryByText('Cloud backup')).toBeNull();
  await press('action-button');
  expect(actions()).toEqual([{ Alert: 'storage', Action: 'Open storage settings', Data: params }]);
  expect(phone.intentLauncher.started()).toMatchObject([
    { action: 'android.settings.INTERNAL_STORAGE_SETTINGS' },
  ]);
});

test('an empty cloud is shown, and its button leads to the backup', async () => {
  await open({ ...internal, cloud_storage_used: 0, cloud_storage_total: 5_368_709_120 });
  expect(screen.getByText("You're using 0 Bytes of 5.37 GB")).toBeVisible();
  await press('action-button');
  expect(actions()).toMatchObject([{ Action: 'Open cloud backup' }]);
  expect(currentRoute()).toMatchObject({ name: 'GetStarted' });
});

test('an iPhone gets directions in place of a button, also without any figures', async () => {
  await open(undefined, 'ios');
  expect(screen.getByText("You're using 0 Bytes of 0 Bytes")).toBeVisible();
  expect(screen.getByText('Tap iPhone Storage')).toBeVisible();
  expect(screen.queryByTestId('action-button')).toBeNull();
});
