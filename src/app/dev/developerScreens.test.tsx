// @system android
import { RNQBHardwareTests } from '@/platform/hardwareTests';
import { phone } from '@/platform/phone/phone';
import { HardwareTest } from '@/TradeInAndDiagnostic/hardwareTests';
import { goBack, openApp, press, screen, state } from '@/testing/app';

/**
 * Starts a registered app on the developer navigator and, given an entry, presses the button whose
 * whole label matches it in any case. The entry becomes part of a pattern, so special characters
 * in it would need escaping.
 */
async function open(entry?: string, system: 'android' | 'ios' = 'android'): Promise<void> {
  await openApp({ registered: true, system, route: 'DevNavigator' });
  if (entry) await press(new RegExp(`^${entry}$`, 'i'));
}

test('the menu leaves out the screens that others open', async () => {
  await open();
  expect(screen.getByText(/^Android_Intents$/i)).toBeVisible();
  // FMIP belongs in the pattern because the app runs as Android here, where the iPhone rows are
  // left out.
  expect(screen.queryByText(/HIDE$|^Menu$|Mock_Imei|FMIP/i)).toBeNull();
});

test('“Clear Cache” ends the registration', async () => {
  await open('Clear Cache');
  expect(state().registration.registered).toBe(false);
});

test('a raised alert shows in the status, beside the end of the app key', async () => {
  await open('SDK_Alert_Trigger');
  await press(/^Trigger Rooted Alert$/i);
  await press(/^Trigger Battery Health Alert$/i);
  await goBack();
  await press(/^SDK_Info_And_Status$/i);
  expect(screen.getByText('Turn on app alerts Battery reporting a problem')).toBeVisible();
  // Nothing but dots may stand before the last four characters.
  expect(screen.getByText(/^•+rics$/)).toBeVisible();
  await press(/^Update$/i);
  expect(screen.getByText('Force Device Update (OK)')).toBeVisible();
});

test('the metrics screen shows a snapshot, and no secret of the credential', async () => {
  await open('IOS_Diagnostics', 'ios');
  // Both values must be dots from quote to quote, so a single readable character fails the match.
  expect(screen.getByText(/"secretKey":"•+","sessionToken":"•+"/)).toBeVisible();
  await press('Fake: Create Fake Event:');
  await press('Snapshot: Take a snapshot (with events)');
  expect(screen.getByText(/"alert_type":"storage"/)).toBeVisible();
});

test('the device’s values end at the first one that fails', async () => {
  await open();
  // The failing emulator check has to cut the list: 46000000000 still shows, 128000000000 doesn't.
  phone.fail('deviceInfo.isEmulator', new Error('Broken'));
  phone.removeSim();
  await press(/^Device_Info$/i);
  expect(screen.getByText('46000000000')).toBeVisible();
  expect(screen.queryByText('128000000000')).toBeNull();
  expect(screen.getByText('Unable to detect')).toBeVisible();
});

test('single hardware tests run in the order in which they were ticked', async () => {
  // The run rejects at once, since only the list that it is handed matters here.
  const run = jest.spyOn(RNQBHardwareTests, 'runTests').mockRejectedValue(new Error('Ended'));
  await open('QBHardwareTests_Individual');
  await press(/^Initialize SDK$/i);
  // WIFI is ticked, unticked and ticked again, so it moves behind BLUETOOTH. A list that kept its
  // first place would give the opposite order.
  for (const name of ['WIFI', 'BLUETOOTH', 'WIFI', 'WIFI']) await press(name);
  await press(/^Start Test$/i);
  expect(run.mock.calls[0]?.[0]).toEqual([HardwareTest.BLUETOOTH, HardwareTest.WIFI]);
});
