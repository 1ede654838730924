// @system android
import { storageKeys } from '@/config/storageKeys';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { MalwareSDK } from '@/platform/malwareSdk';
import { phone } from '@/platform/phone/phone';
import { getValue, storeValue } from '@/services/storage/storedValues';
import {
  allowConsole,
  answer,
  currentRoute,
  followLinks,
  goBack,
  goTo,
  leaveAndReturn,
  openApp,
  press,
  screen,
  settled,
  startApp,
  tracked,
  waitFor,
} from '@/testing/app';
import { isShieldOn, readFileShield, SHIELD, setShield } from '../shields';
import { accessibilitySteps } from './permissions/accessibilitySteps';

beforeEach(() => allowConsole(/Non-serializable values/));

const engine = phone.malwareSdk;
/**
 * Reads the storage directly, past the code under test. A missing value becomes the text `null`,
 * which parses to null, so a test can tell "nothing stored" from an empty result.
 */
const stored = async () => JSON.parse((await getValue(storageKeys.ANTI_VIRUS_SCAN_RESULT)) ?? 'null');
const link = (path: string) => settled(() => phone.openLink(whiteLabelConfiguration.deepLinkSchema + path));

/**
 * Brings the app to the scan screen. The permissions are given first, then the shields are
 * switched on one after another, and only then does the screen open. With `isProtected` false the
 * shields stay off, and a scan counts them as issues.
 */
async function openScan({ isProtected = true } = {}) {
  await startApp({ registered: true });
  phone.setPermission('notifications', 'granted');
  if (isProtected) {
    phone.additionalPermissions.setAllFilesAccess(true);
    engine.setAccessibility(true);
    for (const shield of [SHIELD.APP_INSTALL_SHIELD, SHIELD.FILE_SHIELD, SHIELD.WEB_SHIELD])
      await setShield(shield, true);
  }
  await openApp({ route: 'ScanDevice' });
  await followLinks();
  await screen.findByText('Scan Your Device');
}

/**
 * Waits for the survey, so a test that calls this also fails if the survey does not come.
 */
const closeSurvey = async () => press(await screen.findByTestId('nps-close-btn'));

/**
 * Presses a button and waits for a text, which may be a result or just the sign that the scan is
 * running. The button is called differently once there is a result, or when a question about
 * permissions stands in between.
 */
async function scan(outcome: string, button = 'Scan Device') {
  await press(button);
  await screen.findByText(outcome);
}

test('findings are removed or ignored, and the scan screen counts again', async () => {
  await openScan();
  engine.installThreat('Flashlight');
  // One app and one file, as the two kinds are removed in different ways and stored in separate
  // lists.
  engine.downloadThreat('invoice.apk', 'Risk');
  await scan('2 Issues Detected');
  expect(tracked('Device scan complete')).toHaveLength(1);

  await press('View Issues');
  await screen.findByText('This APK may contain malware! It may harm your device.');
  await press('Uninstall Flashlight');
  await answer('Cancel');
  expect(screen.getByText('Flashlight')).toBeOnTheScreen();
  await press('Uninstall Flashlight');
  await answer('OK');
  await press('Ignore invoice APK');
  await press('View Ignored Issues');
  expect(screen.getByText('1 Ignored Issue')).toBeOnTheScreen();
  // The finding is listed here, but can't be ignored a second time.
  expect(screen.queryByLabelText('Ignore invoice APK')).toBeNull();

  // A single press leads from the ignored issues to the scan screen, past the list of issues.
  await settled(phone.pressBack);
  expect(currentRoute()?.name).toBe('ScanDevice');
  await closeSurvey();
  await screen.findByText('No Issues Detected');
});

test('an ignored finding stays ignored, but not another one with its name', async () => {
  await openScan();
  engine.installThreat('Flashlight');
  await scan('1 Issue Detected');
  await press('View Issues');
  await press('Ignore Flashlight');
  await goBack();
  await closeSurvey();
  await screen.findByText('No Issues Detected');
  // Has the same name but another package. The old finding must keep its mark and the new one must
  // not inherit it, so the name can't be what tells them apart.
  engine.installThreat('Flashlight', 'Malware', 'org.other.light');
  await scan('1 Issue Detected', 'Rescan Device');
  expect((await stored()).appsResult).toMatchObject([{ isIgnored: true }, { isIgnored: false }]);
});

test('a scan that fails or is cancelled says nothing, and a late cancellation leaves the next scan running', async () => {
  await openScan();
  // Keeps each scan running until the test itself ends it, with a failure or a result.
  engine.holdScans();
  await scan('Scanning...');
  await settled(engine.failScan);
  // Finds the button under its first name again, which shows that the failed scan left no result
  // behind.
  await scan('Scanning...');
  expect(await stored()).toBeNull();

  // Cancelling now does nothing in the engine, so the test can send the cancellation itself, at a
  // moment of its choosing.
  jest.spyOn(MalwareSDK, 'cancelScan').mockResolvedValue(undefined);
  await press('Cancel');
  await answer('YES');
  await scan('Scanning...');
  // Belongs to the second scan but arrives during the third, which must go on and still deliver
  // its result.
  await settled(() => engine.emit('SCAN_RESULT_COMPLETE_EVENT', { isCancelledOrError: true }));
  expect(screen.getByText('Scanning...')).toBeOnTheScreen();
  await settled(engine.finishScan);
  await screen.findByText('No Issues Detected');
});

test('a scan that ends after the user has left is stored, and its notice shows it', async () => {
  await openScan();
  engine.installThreat('Flashlight');
  engine.holdScans();
  await scan('Scanning...');
  // Leaves the screen before the scan ends, so the result can't depend on that screen being there
  // to receive it.
  await goBack();
  await settled(engine.finishScan);
  expect((await stored()).appsResult).toHaveLength(1);

  await settled(() => engine.openNotice('Scan complete'));
  await screen.findByText('1 Issue Detected');
  await waitFor(() => expect(engine.notices()).not.toContain('Scan complete'));
});

test('a finding without a name goes by its package or its file, and one without these costs only itself', async () => {
  await openScan();
  // The first app has no name and goes by its package. The second has a name but no package and is
  // dropped, without taking the others along. The file is named by the last part of its path.
  const appsResult = [{ packageName: 'com.flash' }, { appName: 'Lost' }];
  const dirsResult = [{ filePath: '/downloads/game.apk' }];
  await settled(() => engine.emit('SCAN_RESULT_COMPLETE_EVENT', { appsResult, dirsResult }));
  expect(await stored()).toMatchObject({
    appsResult: [{ appName: 'com.flash' }],
    dirsResult: [{ fileName: 'game.apk' }],
  });
});

test('the notice of a shield adds its finding to those that are stored', async () => {
  await openScan();
  const dirsResult = [{ fileName: 'old.exe', filePath: '/old.exe', isIgnored: false }];
  await storeValue(storageKeys.ANTI_VIRUS_SCAN_RESULT, JSON.stringify({ appsResult: [], dirsResult }));
  // Reports the deletion of a different path, so the stored finding must stay. It and the new app
  // make the two issues counted below.
  await settled(() => engine.emit('DELETE_FILE_EVENT', { deep: [{ filePath: '/another' }] }));
  engine.installThreat('Flashlight');
  await settled(() => engine.openNotice('Malware detected'));
  await screen.findByText('2 Issues Detected');
  expect(tracked('Notification tapped')).toHaveLength(1);
});

test('the notice of a daily scan that the app missed lists its findings, and a refused deletion says so', async () => {
  await openScan();
  const dirsResult = [{ fileName: 'old.exe', filePath: '/old.exe', isIgnored: false }];
  // The findings of a daily scan sit deep inside the notice. Nothing has been stored before, so
  // the one issue on the screen can only come from there.
  const notice = { NOTIFICATION_TYPE: 'SCHEDULE_SCAN', SCHEDULE_SCAN_EVENT: { NativeMap: { dirsResult } } };
  await settled(() => engine.emit('MALWARE_EVENT', notice));
  await screen.findByText('1 Issue Detected');

  // Without the access to files the deletion fails, and the file must then stay in the list.
  phone.additionalPermissions.setAllFilesAccess(false);
  await press('Delete old.exe');
  await answer('OK');
  await screen.findByText('Something went wrong, please try again.');
  expect(screen.getByText('old.exe')).toBeOnTheScreen();
});

test('no link can hand in a result', async () => {
  await openScan();
  const forged = encodeURIComponent(JSON.stringify({ apps_scanned: 1, appsResult: [], dirsResult: [] }));
  // Tries the result once as a part of the path and once as a parameter; neither may reach the
  // screen or the storage.
  await link(`home/extras/malware/home/${forged}`);
  await link(`home/extras/malware/home/?completedResult=${forged}`);
  expect(screen.getByText('Scan Your Device')).toBeOnTheScreen();
  expect(await stored()).toBeNull();

  // The same text is accepted as a route parameter from within the app. The links above were thus
  // not turned down merely because the text was malformed.
  await goTo('ScanDevice', { completedResult: forged });
  await screen.findByText('No Issues Detected');
});

test('without the access to files the apps are scanned, and unused shields are issues', async () => {
  await openScan({ isProtected: false });
  await press('Scan Device');
  // Refuses the access to files, and the scan goes on with the apps. The three issues are the
  // three shields that are off, not threats.
  await scan('3 Issues Detected', 'Deny');
  expect(screen.getByText('86 items scanned')).toBeOnTheScreen();
  await press('View Issues');
  await press('Turn On App Install Shield');
  await press('Ignore Web Shield');
  await press('Turn On File Shield');
  // The file shield needs this access. It is granted while the user is away in the phone's
  // settings, and the shield has to be on after the return.
  phone.additionalPermissions.setAllFilesAccess(true);
  await leaveAndReturn();
  await screen.findByText('No other issues found');
  expect(engine.state()).toMatchObject({ appShield: true, fileShield: true, webShield: false });
});

test('the web shield is switched on only after the user has agreed', async () => {
  await openScan({ isProtected: false });
  // The permission is there from the start, so the missing consent is the only thing that can hold
  // the shield back.
  engine.setAccessibility(true);
  await press(screen.getByRole('checkbox', { name: 'Web Shield' }));
  await leaveAndReturn();
  expect(engine.state().webShield).toBe(false);
  await press('Agree');
  expect(currentRoute()?.name).toBe('ScanDevice');
  expect(screen.getByRole('checkbox', { name: 'Web Shield' })).toBeChecked();
});

test('a shield that lost its permission in the phone’s settings shows as off on the return', async () => {
  await openScan({ isProtected: true });
  expect(screen.getByRole('checkbox', { name: 'File Shield' })).toBeChecked();
  // Takes away the permission but not the stored choice, so the screen has to look at the
  // permission again on the return.
  phone.additionalPermissions.setAllFilesAccess(false);
  await leaveAndReturn();
  expect(screen.getByRole('checkbox', { name: 'File Shield' })).not.toBeChecked();
});

test('a read of the file shield never undoes a switch', async () => {
  await startApp({ registered: true });
  phone.additionalPermissions.setAllFilesAccess(true);
  // Both start together, the read first, while the shield is still off. Were the read to write
  // back what it found, it could overwrite the switch that was made meanwhile.
  await Promise.all([readFileShield(), setShield(SHIELD.FILE_SHIELD, true)]);
  expect(await isShieldOn(SHIELD.FILE_SHIELD)).toBe(true);
});

test('of 500 findings only the first are drawn', async () => {
  await openScan();
  for (let number = 0; number < 500; number++) engine.downloadThreat(`file-${number}.exe`);
  await scan('500 Issues Detected');
  await press('View Issues');
  // The count above covers all 500 findings, while the list builds only the rows near the visible
  // part.
  expect((await screen.findAllByText('Delete')).length).toBeLessThan(50);
});

// Each row gives maker, version, the last step but one and the number of steps. For the first
// maker the count changes between 8.1.0 and 9, and the wording between 9 and 13. Versions must be
// compared as numbers, since as text "13" comes before "9".
test.each([
  ['samsung', '8.1.0', 'Toggle the switch on and tap OK', 5],
  ['samsung', '9', 'Toggle the switch on and tap OK', 6],
  ['samsung', '13', 'Toggle the switch on and tap Allow', 6],
  ['Orbelin', '13', 'Toggle the switch on "Use Service" and Tap Allow', 5],
])('the steps for %s %s', (maker, version, lastButOne, count) => {
  const steps = accessibilitySteps(maker, version);
  expect([steps.at(-2), steps.length]).toEqual([lastButOne, count]);
});
