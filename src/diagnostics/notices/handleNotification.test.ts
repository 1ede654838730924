import { links } from '@/platform/links';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { sleep } from '@/services/helpers/sleep';
import { handleNotification } from './handleNotification';

const trackEvent = jest.spyOn(analytics, 'trackEvent');
const opened: string[] = [];
const settled = () => sleep();

beforeEach(() => {
  phone.reset('android');
  trackEvent.mockClear();
  opened.length = 0;
  links.onUrl((url) => opened.push(url));
});

const alert = { code: 'APP_DATA_USAGE', data: { app_name: 'AT&T C#=+? 50%', total_mobile_data_usage: 5 } };
const alertLink =
  'quenby://home/home/alerts/app_data_usage?app_name=AT%26T%20C%23%3D%2B%3F%2050%25&total_mobile_data_usage=5';
const alertTapped = ['Alert notification tapped', { Alert: alert.code, Data: alert.data }];
const backupTapped = (extras: object) => ['Notification tapped', extras];
const setting = { type: 'ChangeSettingCommand', extras: { key: 'wifi' } };

test.each<[string, Record<string, unknown>, string | undefined, ...unknown[]]>([
  [
    'a pushed alert',
    { sender: 'fcm', group: 'alerts', type: 'app_data_usage', alert: JSON.stringify(alert) },
    alertLink,
    ...alertTapped,
  ],
  [
    'an alert of the app itself',
    { notification: { data: { group: 'alerts', type: 'app_data_usage', alert } } },
    alertLink,
    ...alertTapped,
  ],
  [
    'an alert with data of another type',
    {
      sender: 'fcm',
      group: 'alerts',
      type: 'storage',
      alert: { code: 'STORAGE', data: { storage_used: {} } },
    },
    'quenby://home/home/alerts/storage',
    'Alert notification tapped',
    { Alert: 'STORAGE', Data: { storage_used: {} } },
  ],
  ['an alert without its data', { sender: 'fcm', group: 'alerts', type: 'storage' }, undefined],
  [
    'a backup reminder',
    { sender: 'fcm', group: 'backup', type: 'home', action: 'start-backup' },
    'quenby://home/extras/backup/home?action=start-backup',
    ...backupTapped({ Auto: true, Which: 'Backup reminder' }),
  ],
  [
    'a running backup',
    { notification: { notificationId: 'backup', data: { group: 'backup', type: 'home' } } },
    'quenby://home/extras/backup/home?action=',
    ...backupTapped({ Which: 'Backup in-progress' }),
  ],
  [
    'a running restore',
    { sender: 'fcm', group: 'restore', type: 'home' },
    'quenby://home/extras/restore/',
    ...backupTapped({ Which: 'Restore in-progress' }),
  ],
  [
    'a restore that only its id tells',
    { notification: { notificationId: 'restore', data: { type: 'home' } } },
    'quenby://home/extras/',
  ],
  [
    'a video reminder by its id',
    { notificationId: 'videoBackupReminder', type: 'home' },
    'quenby://home/extras/',
  ],
  [
    'a video reminder by its group’s value',
    { sender: 'fcm', group: 'videoBackupReminder', type: 'home' },
    undefined,
  ],
  [
    'an unsafe network',
    { sender: 'fcm', group: 'wifiSecurity', type: 'home' },
    'quenby://home/extras/wifiSecurity/home/:SecurityScanResult',
  ],
  ['the web shield', { sender: 'fcm', group: 'webShield', type: 'on' }, 'quenby://features/safe_browsing'],
  [
    'a setting that was asked for in the background',
    { notification: { data: { group: 'commands', type: 'settings', command: setting } } },
    undefined,
    'Device command notification tapped',
    { Which: 'Change setting' },
  ],
  [
    'a request to share',
    { sender: 'fcm', group: 'commands', type: 'share', command: '{"type":"x"}', screenParams: '{"id":7}' },
    'quenby://home/home/commands/share?id=7',
    'Device command notification tapped',
    { Which: undefined },
  ],
  ['an unknown group', { sender: 'fcm', group: 'constructor', type: 'home' }, undefined],
  ['an unmarked message', { group: 'alerts', type: 'app_data_usage', alert }, undefined],
])('%s', async (_, data, link, ...event) => {
  handleNotification({ data });
  await settled();
  expect(opened).toEqual(link ? [link] : []);
  expect(trackEvent.mock.calls.map(([{ name, extras }]) => [name, extras])).toEqual(
    event.length > 0 ? [event] : [],
  );
});
