// @system android
import { DeviceEventEmitter } from 'react-native';
import { RNConsent } from '@/platform/consentStore';
import { QuenbySdk } from '@/platform/metricsSdk';
import { phone } from '@/platform/phone/phone';
import { initializeDeviceLock } from '@/services/permissions/initializeDeviceLock';
import { logout } from '@/services/registration/endRegistration';
import { expectConsole, servers, settled, startApp } from '@/testing/app';
import { processCheckinCommand } from './checkin';
import { initializeDiagnostics } from './initializeDiagnostics';
import { forgetSentClientId } from './sdkClientId';

const isSent = () => phone.nativePreferences.state().CLIENT_ID_SENT_TO_SERVER_CORE;

test.each([
  ['android', true],
  ['ios', false],
] as const)('on %s the gateway hears of the client once for each registration', async (system, collects) => {
  const { client } = await startApp({ registered: true, system });
  expect(phone.metricsSdk.state()).toMatchObject({ isCollecting: collects, isMonitoring: collects });
  const { uploaded } = phone.metricsSdk.state();
  expect(uploaded).toBeGreaterThan(0);

  await initializeDiagnostics();
  expect(servers.sent('updateSdkServerClientId')).toEqual([]);
  expect(phone.metricsSdk.state().uploaded).toBe(uploaded + 1);

  expect(isSent()).toBe(true);
  await logout(client);
  expect(isSent()).toBeUndefined();
  expect(phone.metricsSdk.state()).toMatchObject({ isCollecting: false, isMonitoring: false });
});

test('Android collects nothing for a client that the gateway refuses', async () => {
  await startApp({ phoneNumber: '2025550191' });
  expect(phone.metricsSdk.state()).toMatchObject({ isCollecting: false, isMonitoring: false });
  expect(isSent()).toBeUndefined();
});

test('without a network the alerts start all the same, and a check-in says that it failed', async () => {
  await startApp({ registered: true });
  expect(await processCheckinCommand()).toBe(true);
  await forgetSentClientId();
  servers.answer('updateSdkServerClientId', { errors: [{ message: 'Broken' }] });
  phone.fail('QuenbySdk.collectAndUploadMetrics', new Error('No network'));
  phone.setPermission('notifications', 'granted');
  phone.change({ storage: { totalBytes: 100, freeBytes: 2 } });
  expectConsole(/client of the device metrics/);
  expectConsole(/update of the device metrics/);
  await settled(initializeDiagnostics);
  expect(phone.localNotices.shown()).toMatchObject([{ title: 'Storage almost full' }]);

  phone.goOffline();
  expect(await processCheckinCommand()).toBe(false);
});

test('a consent that is withdrawn during the start stops the collection', async () => {
  await startApp({ registered: true });
  const registering = jest.spyOn(QuenbySdk, 'registerForAlertChangeUpdates');
  jest.spyOn(RNConsent, 'consentsMissing').mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await initializeDiagnostics();
  expect(phone.metricsSdk.state()).toMatchObject({ isCollecting: false, isMonitoring: false });
  expect(registering).not.toHaveBeenCalled();
});

test('the device lock listens once, and its failure is only a “no”', async () => {
  await startApp({ registered: true, features: { isDeviceLockFeatureEnabled: true } });
  expect([await initializeDeviceLock(), await initializeDeviceLock()]).toEqual([true, true]);
  expect(DeviceEventEmitter.listenerCount('DEVICE_ADMIN_CHANGED')).toBe(1);

  expectConsole(/device lock/);
  phone.fail('QuenbyDiagnostics.registerForDeviceAdminPermissionChanges', new Error('Broken'));
  expect(await initializeDeviceLock()).toBe(false);
});
