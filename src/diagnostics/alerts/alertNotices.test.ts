/*
 * Checks how alerts raised on a simulated phone become local notices. They reach the listener that
 * registerForAlertUpdates adds, which passes them to notifyOfAlerts; the tests watch what comes
 * out at the notices and the analytics. The metrics must be initialized before registering, or no
 * listener is added.
 */
import { RNLocalNotifications } from '@/platform/localNotices';
import { QuenbySdk } from '@/platform/metricsSdk';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { sleep } from '@/services/helpers/sleep';
import { registerForAlertUpdates } from './registerForAlertUpdates';

const display = jest.spyOn(RNLocalNotifications, 'displayNotification');
const trackEvent = jest.spyOn(analytics, 'trackEvent');
/**
 * The listener loads notifyOfAlerts by a dynamic import, so a notice doesn't appear in the same
 * tick.
 */
const settled = () => sleep(20);

/**
 * In a replacement string, $& stands for the matched text; the title must show the name as it is.
 */
const battery = { code: QuenbySdk.AppBatteryConsumptionAlertCode, data: { app_name: 'Pay $& go' } };
const storage = { code: 'STORAGE', data: {} };
const usageAccess = { code: QuenbySdk.UsageAccessPermissionAlertCode, data: {} };

beforeEach(() => {
  phone.reset('android');
  // Forgets the calls of the test before, but leaves the spy in place.
  display.mockClear();
  trackEvent.mockClear();
});

test('each alert that the app can explain becomes one notice, in order', async () => {
  await QuenbySdk.initializeAfterRegistration({} as never);
  await registerForAlertUpdates();
  // The second registration must replace the first listener, or each notice would come twice.
  await registerForAlertUpdates();
  // NEW can't be explained and usageAccess is left out of the notices, so two of the four remain.
  phone.raiseAlerts([battery, { code: 'NEW', data: {} }, usageAccess, storage]);
  await settled();

  // The type is the alert's code in lower case.
  const data = { type: 'app_battery_consumption', group: 'alerts', alert: battery };
  expect(display.mock.calls).toEqual([
    [
      expect.objectContaining({
        title: 'Pay $& go is draining your battery',
        channelId: 'Alerts',
        data,
        priority: 0,
        uniqueId: 4,
      }),
    ],
    [expect.objectContaining({ title: 'Storage almost full', uniqueId: 4 })],
  ]);
  expect(trackEvent.mock.calls.map(([{ name, extras }]) => [name, extras?.Alert])).toEqual([
    ['Alert notification sent', battery.code],
    ['Alert notification sent', 'STORAGE'],
  ]);
});

test('nothing is shown before the metrics have started', async () => {
  // Without the initialization, this returns before it adds a listener.
  await registerForAlertUpdates();
  phone.raiseAlerts([storage]);
  await settled();
  expect(display).not.toHaveBeenCalled();
});

test('an app without a name goes by its package, and one without both gets no notice', async () => {
  await QuenbySdk.initializeAfterRegistration({} as never);
  await registerForAlertUpdates();
  // The first alert falls back to its package name; the second has nothing to go by.
  phone.raiseAlerts([
    { code: battery.code, data: { app_package_name: 'com.example.pay' } },
    { code: QuenbySdk.AppDataUsageAlertCode, data: {} },
  ]);
  await settled();
  expect(display.mock.calls.map(([{ title }]) => title)).toEqual([
    'com.example.pay is draining your battery',
  ]);
});
