// @system android
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { PERMISSIONS } from '@/platform/permissions';
import { phone } from '@/platform/phone/phone';
import { AvastWifiSecuritySdk } from '@/platform/wifiSecurity';
import {
  allowConsole,
  answer,
  currentRoute,
  followLinks,
  goTo,
  openApp,
  pass,
  press,
  screen,
  settled,
  tracked,
} from '@/testing/app';
import { UnsecureWiFiNotificationEvent } from './wifiSecurityEvents';

const { ACCESS_FINE_LOCATION, ACCESS_BACKGROUND_LOCATION } = PERMISSIONS.ANDROID;
const wifi = phone.wifiSecurity;
const secure = 'Wi-Fi network is secure';
const insecure = 'Wi-Fi Network is not secure';
const clean = { SecurityScanResult: [] };
const shows = (text: string) => expect(screen.getByText(text)).toBeOnTheScreen();
const scans = () => tracked('Wi-Fi security scan completed');

// Location is granted and waiting links are followed on real time. Fake timers come last, so that
// from then on only pass moves the clock.
beforeEach(async () => {
  allowConsole(/Non-serializable values/);
  await openApp({ registered: true, route: 'TrustedNetworksScreen' });
  // This button belongs to the empty list, so finding it also shows that no trusted network is
  // left from an earlier test.
  await screen.findByText('Back to Network Scan');
  await press('Back to Network Scan');
  phone.setPermission(ACCESS_FINE_LOCATION, 'granted');
  await followLinks();
  jest.useFakeTimers();
});

async function openScan() {
  await goTo('WifiNetworkScanScreen');
  // Just longer than the hook's start delay of 2000 ms.
  await pass(2100);
}

test('an unsafe network is listed, trusted by its exact name, and scanned again once that is undone', async () => {
  wifi.join('Joe "Best" Cafe', ['UNSECURED_WIFI', 'ManInTheMiddle']);
  await openScan();
  shows('2 Network issues');
  shows('Insecure Wi-Fi network');
  // Mounting, focus and the network listener can each ask for a check, yet only one finished scan
  // may be reported.
  expect(scans()).toHaveLength(1);

  // Makes the first save fail: round one must leave the network insecure, and round two must get
  // it trusted.
  phone.fail('RNAvastWifiSecurity.saveWhitelistedSSID', new Error('Full'));
  for (const outcome of [insecure, 'Trusted network connection']) {
    await press('Trust This Network');
    await answer('Confirm');
    shows(outcome);
  }
  // The inner quotes have to survive, as the name is the key by which the network is found again.
  expect(wifi.state().trusted).toEqual(['Joe "Best" Cafe']);

  // The failed reading brings up the error view, and its retry then loads the list.
  phone.fail('RNAvastWifiSecurity.getWhitelistedSSIDs', new Error('Busy'));
  await press('View Trusted Network List');
  await press('Try Again');
  await press('Undo');
  await answer('Confirm');
  await press('Back to Network Scan');
  await pass(2100);
  shows(insecure);
});

test('a network that is joined while the first scan waits is the one that is scanned and named', async () => {
  await goTo('WifiNetworkScanScreen');
  // 800 ms lies well within the start delay of 2000 ms.
  await pass(800);
  await settled(() => wifi.join('Cafe', ['SslStrip']));
  await pass(2100);
  shows(insecure);
  shows('Connected to Cafe');
});

test('a network without a known name can’t be trusted', async () => {
  // Without this permission the name stays unknown. The scan still judges the network, but there
  // is no name under which to trust it.
  phone.setPermission(ACCESS_FINE_LOCATION, 'denied');
  wifi.join('Cafe', ['SslStrip']);
  await openScan();
  shows(insecure);
  expect(screen.queryByText('Trust This Network')).toBeNull();
});

// Each row changes the connection and then delivers an empty result, which would mean "secure" for
// the network before. The title of the new connection must stand; in the last row the new
// network's own scan is still running.
test.each([
  ['No network connection', () => phone.goOffline()],
  ['Mobile data connection', () => phone.goOnline('cellular')],
  ['Carrier hotspot connection', () => wifi.join('PxwsvnVdir8688')],
  ['Scanning Wi-Fi network...', () => wifi.join('Cafe', ['SslStrip'])],
])('a late result doesn’t turn “%s” into secure', async (title, change) => {
  await openScan();
  shows(secure);
  await settled(change);
  await settled(() => wifi.emitResult(clean));
  shows(title);
});

test('scans without a result end in a way to try again', async () => {
  // The call resolves but no result event follows. Within 80 seconds the checker makes three tries
  // and then gives up.
  const scanNetwork = jest.spyOn(AvastWifiSecuritySdk, 'scanNetwork').mockResolvedValue();
  await openScan();
  await pass(80_000);
  expect(scanNetwork).toHaveBeenCalledTimes(3);
  // Restored before the retry, so that this scan gets a real result from the simulated phone.
  scanNetwork.mockRestore();
  await press('Try Again');
  await pass(2100);
  shows(secure);
});

test('a notice shows its result once, and a forged link shows none', async () => {
  // The link holds a well-formed, empty result. If it were taken, the screen would say "secure" at
  // once; since no notice announced it, the scan goes on.
  const forged = `home/extras/wifisecurity/home/${encodeURIComponent(JSON.stringify(clean))}`;
  await settled(() => phone.openLink(whiteLabelConfiguration.deepLinkSchema + forged));
  shows('Scanning Wi-Fi network...');
  await settled(phone.pressBack);

  phone.setPermission('notifications', 'granted');
  phone.setPermission(ACCESS_BACKGROUND_LOCATION, 'granted');
  wifi.join('Cafe', ['HttpInjection']);
  await settled(() => wifi.openNotice('Insecure network detected'));
  await pass(2100);
  shows('HTTP injection');
  // The reports match a tap with its notice by these values.
  expect(tracked('Notification tapped')).toMatchObject([{ extras: UnsecureWiFiNotificationEvent().extras }]);

  await pass(2100);
  // The notice's HTTP injection must not come back for another network: the new one is judged by
  // its own scan.
  await settled(() => wifi.join('Home'));
  await pass(2100);
  shows(secure);
});

// The first return, with the permission granted, leads to the scan. The second happens with the
// trusted list in front and must not navigate. A single step back then reaches the opener, so the
// permission screen is no longer on the stack.
test('the permission screen leads to the scan only while it is in front, and closes with it', async () => {
  const opener = currentRoute()?.name;
  const leaveAndReturn = async () => {
    await settled(() => void phone.leaveApp());
    await settled(phone.returnToApp);
  };
  await goTo('LocationPermissionScreen');
  await press('Go to settings');
  phone.setPermission(ACCESS_BACKGROUND_LOCATION, 'granted');
  await leaveAndReturn();
  expect(currentRoute()?.name).toBe('WifiNetworkScanScreen');

  await press('Menu');
  await press('View Trusted Networks');
  await leaveAndReturn();
  await press('Back to Network Scan');
  await settled(phone.pressBack);
  expect(currentRoute()?.name).toBe(opener);
});
