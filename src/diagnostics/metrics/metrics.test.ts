// @system android
import { QuenbySdk } from '@/platform/metricsSdk';
import { phone } from '@/platform/phone/phone';
import { drawHook, startApp } from '@/testing/app';
import { useDeviceId } from './deviceId';
import { triggerUpdateMetricsNow } from './updateMetrics';

test.each([
  ['starts', { sdkServerAppKey: 'key' }, false, 'Enabled'],
  ['refuses its key', { sdkServerAppKey: ' ' }, false, 'Disabled'],
  ['fails', { sdkServerAppKey: 'key' }, true, 'Disabled'],
  ['isn’t offered', null, false, 'Disabled'],
])('a screen learns that the device-id SDK %s', async (_, deviceIdFeature, fails, type) => {
  await startApp({ registered: true, features: { deviceIdFeature } });
  if (fails) phone.fail('RNQuenbyDeviceId.initialize', new Error('Broken'));
  const { result } = await drawHook(useDeviceId);
  expect(result.current).toEqual({ type });
});

test.each([
  ['android', 1],
  ['ios', 0],
] as const)('on %s an update at once makes %d uploads', async (system, uploads) => {
  await startApp({ registered: true, system });
  const upload = jest.spyOn(QuenbySdk, 'collectAndUploadMetrics');
  await triggerUpdateMetricsNow();
  expect(upload).toHaveBeenCalledTimes(uploads);
});
