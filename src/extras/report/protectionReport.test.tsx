// @system android
import { storageKeys } from '@/config/storageKeys';
import { BackupSdk } from '@/platform/backupSdk';
import { phone } from '@/platform/phone/phone';
import { examineNetwork } from '@/platform/wifiSecurity/simulatedNetwork';
import { getValue } from '@/services/storage/storedValues';
import {
  allowConsole,
  currentRoute,
  openApp,
  press,
  screen,
  servers,
  settled,
  startApp,
  tracked,
  waitFor,
} from '@/testing/app';
import { setUpBackup } from '@/testing/backup';
import { registerProtectionReportListener } from '../registerProtectionReportListener';

// The pattern is that of React Navigation's warning about route params that can't be serialized.
beforeEach(() => allowConsole(/Non-serializable values/));

/**
 * Finds a tile by its caption. The text of the parent begins with the count, so a pattern such as
 * /^2T/ reads as the figure 2 followed by the first letter of the caption.
 */
const tile = (caption: string) => screen.getByText(caption).parent;
const openReport = async () => {
  await openApp({ route: 'ExtraScreen' });
  await press('Protection Report');
};

test('it shows what scans and backups produced, each counted once', async () => {
  await startApp({ account: 'dan@example.com', carrier: 'Arvolt' });
  // The listener must be in place before the backup and the scans, or their events would have
  // nobody to upload them.
  await registerProtectionReportListener();
  await setUpBackup(['PHOTO']);
  await settled(examineNetwork);
  // The second scan runs on a hostile network, which makes two networks scanned and one of them
  // malicious.
  await settled(() => phone.wifiSecurity.join('Harbour Cafe', ['SslStrip']));
  await settled(examineNetwork);
  await settled(() => BackupSdk.startBackup());
  // The listener doesn't hand its upload back to the backup, so the test has to wait for the
  // request before it opens the report.
  await waitFor(() => expect(servers.sent('createProtectionReportSecureBackup')).toHaveLength(1));
  await openReport();

  expect(tile('Total networks scans')).toHaveTextContent(/^2T/);
  expect(tile('Malicious networks detected')).toHaveTextContent(/^1M/);
  // A tile that isn't enabled starts with a dash instead of its count.
  expect(tile('Antivirus disabled')).toHaveTextContent(/^-/);
  expect(tile('Total Backups')).toHaveTextContent(/^1T/);
  expect(screen.getByText(/^As of \w+ \d{4}, [\d.]+ MB of 50 GB used$/)).toBeOnTheScreen();
  expect(servers.sent('protectionReport')[0]?.variables).toEqual({
    protectionReportInput: { scannableTypes: ['APPS', 'FILES', 'WEBSITE', 'NETWORK'] },
  });

  await press('Enable Antivirus');
  // The link does two things, and the test checks both: it opens the tool's screen and tracks one
  // event.
  expect(currentRoute()?.name).toBe('ScanDevice');
  expect(tracked('Protection report enable feature tapped')).toHaveLength(1);
});

test('a finding of a shield that is off keeps its caption, and a carrier without the backup report has none', async () => {
  await startApp({ registered: true, carrier: 'lorvesk' });
  phone.malwareSdk.installThreat('Free Flashlight');
  await settled(phone.malwareSdk.runScheduledScan);
  await openReport();
  // The threat was found but the shield is off: the count above 0 keeps the caption, and the
  // disabled tile shows a dash.
  expect(tile('Malicious apps detected')).toHaveTextContent(/^-/);
  expect(screen.getByText('Run Speed Check')).toBeOnTheScreen();
  // The fetch returns before its query for this carrier, so there is no request at all, not just
  // no card.
  expect(servers.sent('secureBackupProtectionReport')).toEqual([]);
});

test('opened by a link, it finds the install’s tools by itself', async () => {
  await openApp({ registered: true, route: 'ProtectionReportScreen' });
  expect(await screen.findByText('Enable Antivirus')).toBeOnTheScreen();
  expect(screen.getByText('Run Speed Check')).toBeOnTheScreen();
  // The loader also runs without a request while the benefits are unknown, so exactly one is
  // expected in the end.
  expect(servers.sent('protectionReport')).toHaveLength(1);
});

test('figures that don’t come can be asked for again, and the others show meanwhile', async () => {
  await startApp({ registered: true });
  // Only the scan report is cut off; the speed check has a request of its own and still brings its
  // card.
  servers.cutOff.add('protectionReport');
  await openApp({ route: 'ProtectionReportScreen' });
  expect(await screen.findByText('Oops')).toBeOnTheScreen();
  expect(screen.getByText('Run Speed Check')).toBeOnTheScreen();

  servers.cutOff.delete('protectionReport');
  // The retry asks for the failed report alone, and its success must also take the error view
  // away.
  await press('Try Again');
  expect(screen.getByText('Enable Antivirus')).toBeOnTheScreen();
  expect(screen.queryByText('Oops')).toBeNull();
});

test.each([
  ['a taken upload starts', '2025550143', true],
  ['a refused one doesn’t start', '2025550191', false],
])('%s the month and its reminder', async (_, phoneNumber, isStarted) => {
  await startApp({ phoneNumber });
  await settled(examineNetwork);
  // The upload goes out in both rows. What differs is the answer, and only an accepted upload may
  // store the start date and schedule the reminder.
  expect(servers.sent('createProtectionReportBulk')).toHaveLength(1);
  expect(phone.protectionReport.isReminderScheduled()).toBe(isStarted);
  expect((await getValue(storageKeys.protectionReportStartDate)) !== null).toBe(isStarted);
});
