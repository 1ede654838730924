/*
 * Drives the app through the tools screen with simulated servers and a simulated phone, and checks
 * what is shown, tracked, stored and opened. The cases cover the order of the cards, failed
 * loading, taps while offline, links, the policy's benefits, the backup ad and the state of the
 * last backup. Several of them leave the screen and return, because some things happen once per
 * visit.
 */
import { noFeatures } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { phone } from '@/platform/phone/phone';
import { BackupConfigPersistence } from '@/services/storage/backupConfigPersistence';
import { getValue } from '@/services/storage/storedValues';
import {
  allowConsole,
  changeTenant,
  currentRoute,
  goBack,
  goTo,
  openApp,
  press,
  screen,
  servers,
  settled,
  startApp,
  tracked,
} from '@/testing/app';
import { setUpBackup } from '@/testing/backup';

// React Navigation warns about functions among the route params, and the openers of Wi-Fi security
// and the speed check pass one.
beforeEach(() => allowConsole(/Non-serializable values/));

const route = 'ExtraScreen';
/**
 * Shortens each title to its first word, so 'Storage Manager' becomes 'Storage'. The titles come
 * in the order of the tree, which lets one comparison check both presence and order.
 */
const cards = () =>
  screen
    .getAllByText(
      /^(Secure Backup|.* by Avast|Speed Check|Protection Report|Storage Manager|Find My Device)$/,
    )
    .map(({ props }) => String(props.children).split(' ')[0]);
/**
 * Takes the focus away and gives it back, so that focus effects run again on a screen that stayed
 * mounted.
 */
const visitAgain = async () => {
  await goTo('ProtectionReportScreen');
  await goBack();
};

test.each([
  ['android', ['Secure', 'Antivirus', 'Wi-Fi', 'Speed', 'Protection', 'Storage', 'Find']],
  ['ios', ['Secure', 'Safe', 'Wi-Fi', 'Speed', 'Protection', 'Find']],
] as const)('%s has its cards in their order, and two shortcuts', async (system, expected) => {
  await openApp({ registered: true, system, route });
  expect(cards()).toEqual(expected);
  expect(phone.shortcuts.published()).toEqual(['wifi_security', 'speed_check']);
});

test('tools that couldn’t be loaded are no empty page, and can be tried again', async () => {
  const { client } = await startApp({ registered: true });
  // With the configuration still in the cache, the app might show its cards from there and the
  // broken answer would go unnoticed.
  client.cache.evict({ fieldName: 'featureConfiguration' });
  const mend = servers.answer('getFeatureConfiguration', { errors: [{ message: 'Broken' }] });
  await openApp({ route });
  await screen.findByText('Try Again');
  mend();
  await press('Try Again');
  expect(cards()).toContain('Secure');
  expect(screen.queryByText('Try Again')).toBeNull();
});

test('offline a tap on the speed check is tracked, but opens and counts nothing', async () => {
  await openApp({ registered: true, route });
  await settled(() => phone.goOffline());
  await press('Speed Check');
  // The event is tracked before the connection is checked, hence one event although only the alert
  // appears.
  expect(tracked('Speed check tapped')).toHaveLength(1);
  expect(JSON.stringify(phone.showing)).toContain('No Internet Connection');
  expect(currentRoute()?.name).toBe(route);
  expect(Number(await getValue(storageKeys.MONTHLY_SPEED_CHECK_COUNT_KEY))).toBe(0);
});

// The antivirus action opens nothing on iOS, yet it has to be cleared there too. On Android Wi-Fi
// security leads to the permission screen, since background location hasn't been granted.
test.each([
  ['android', 'openAntivirus', 'ScanDevice'],
  ['ios', 'openAntivirus', route],
  ['android', 'openWifiSecurity', 'LocationPermissionScreen'],
  ['ios', 'openSpeedCheck', 'SpeedTestScreen'],
  ['ios', 'openProtectionReport', 'ProtectionReportScreen'],
] as const)('on %s the action %s opens %s, once', async (system, action, opened) => {
  await openApp({ registered: true, system, route, params: { action } });
  expect(currentRoute()?.name).toBe(opened);
  // Where nothing was opened, going back would leave the tools screen itself.
  if (opened !== route) await goBack();
  expect(currentRoute()).toMatchObject({ name: route, params: { action: '' } });
  // Coming by a link rules out the backup ad, even on the return that would otherwise bring it up.
  expect(screen.queryByLabelText('Close')).toBeNull();
});

test('benefits that couldn’t be loaded are asked for again until there is an answer, which then stays', async () => {
  changeTenant({ isEnrolledBenefitsEnabled: true });
  // Without features there are neither cards nor tools, so an empty list of enrolled benefits is
  // enough for the pending page.
  await startApp({ registered: true, features: noFeatures });
  servers.cutOff.add('benefits');
  await openApp({ route });
  // The failed request yields an empty list, and that is what brings up this text.
  expect(await screen.findByText(/coming real soon/, {}, { timeout: 8000 })).toBeOnTheScreen();
  servers.cutOff.delete('benefits');
  await visitAgain();
  await press('Photo Printing');
  await press('Download or Open in the App');
  expect(phone.received.opened).toEqual([expect.stringContaining('articles/photos')]);
  const asked = servers.sent('benefits').length;
  await visitAgain();
  // One real answer ends the asking, so a further visit must leave the number of requests as it
  // was.
  expect(servers.sent('benefits')).toHaveLength(asked);
  // A later start without an answer still has them.
  servers.cutOff.add('benefits');
  await openApp({ route });
  await visitAgain();
  expect(screen.getByText('Photo Printing')).toBeOnTheScreen();
}, 20_000);

test('the backup is advertised at the second visit only', async () => {
  await openApp({ registered: true, route });
  expect(screen.queryByLabelText('Close')).toBeNull();
  await visitAgain();
  await press('Close');
  expect(tracked('Set Up Secure Backup Now Ad closed')).toHaveLength(1);
  expect(await getValue(storageKeys.backupAdShown)).toBe('false');
});

// Months count from 0, so month 2 is March and the date reads 03/07/24. The pattern accepts both
// the 24-hour and the 12-hour clock. The text 'Tuesday 3' is expected to appear unchanged.
test.each([
  [new Date(2024, 2, 7, 14, 5).toISOString(), /^03\/07\/24 at (14:05|2:05 PM)$/],
  ['Tuesday 3', 'Tuesday 3'],
])(
  'the last backup %s is told, and a link in its card leads to the schedule alone',
  async (dateTime, told) => {
    await startApp({ account: 'cora@example.com', system: 'android' });
    await setUpBackup();
    await BackupConfigPersistence.setLastBackupState({ dateTime, isPartialBackup: true });
    await openApp({ route });
    expect(screen.getByText('Last backup partial!')).toBeOnTheScreen();
    expect(screen.getByText(told)).toBeOnTheScreen();
    expect(screen.getByText(/MB of 50 GB/)).toBeOnTheScreen();
    await press('Set Up Auto Backup Now');
    expect(tracked('SetUpAutoBackNow tapped')).toHaveLength(1);
    // The link lies within a card that is itself a button; its tap must not count as a tap on the
    // card.
    expect(tracked('Secure backup tapped')).toHaveLength(0);
  },
);
