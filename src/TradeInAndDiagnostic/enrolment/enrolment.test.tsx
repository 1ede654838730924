// @tenant ulmoraTotalDeviceProtection @system android
import { DeviceType } from '@/config/deviceKinds';
import type { RouteName } from '@/config/routes';
import { SetErrorState } from '@/HomeDeviceInventory/actions';
import { phone } from '@/platform/phone/phone';
import { storePromise } from '@/services/appStore';
import { createDiagnosticsUrl } from '@/services/devices/createDiagnosticsUrl';
import { getImei } from '@/services/imeiStore';
import {
  allowConsole,
  answer,
  currentRoute,
  goBack,
  goTo,
  openApp,
  pass,
  press,
  screen,
  sentInputs,
  servers,
  settled,
  state,
  type,
} from '@/testing/app';
import { noFacets } from '../logistics/logisticsSearch';

/**
 * Opens the app directly on one screen of the enrolment stack. The cast is needed because route
 * and params are typed loosely here.
 */
const open = (route: RouteName, params?: object) =>
  openApp({ account: 'hana@example.com', via: 'DiagnosticsViewModalStack', route, params } as Parameters<
    typeof openApp
  >[0]);

/**
 * Starts at naming, with make and model already chosen. The serial number steers the fake servers
 * in some tests, as NOLINK does below.
 */
const openNaming = (deviceType: DeviceType, imeiSerial = 'SERIAL1') =>
  open('NameYourDeviceScreen', {
    deviceType,
    imeiSerial,
    facets: { ...noFacets, brand: 'Lumen', model: 'X' },
    existingDeviceIds: [],
  });

const enrolled = () => state().homeDeviceInventory.enrolledDevice;
const linkRequests = () => sentInputs('CreateWebDiagnosticsUrl');
const expectRoute = (name: RouteName) => expect(currentRoute().name).toBe(name);

/**
 * Checks the title before answering, so an unexpected alert fails the test instead of being
 * dismissed unnoticed.
 */
async function dismissAlert(title = 'Something went wrong') {
  expect(JSON.stringify(phone.showing)).toContain(title);
  await answer('OK');
}

// A taken nickname is reported beside the field, other failures by an alert. Each round presses
// Continue again, which works only if the failure before it released the button.
test('only a nickname that is in use is called so, and every failure frees the button', async () => {
  await openNaming(DeviceType.Phone);
  await type('Device Nickname', 'Sam’s Phone');
  await press('Continue');
  expect(screen.getByText(/Nickname already in use/)).toBeOnTheScreen();
  for (const nickname of ['Broken', 'Nothing']) {
    await type('Device Nickname', nickname);
    await press('Continue');
    await dismissAlert();
    expect(screen.queryByText(/Nickname already in use/)).toBeNull();
  }
  // The spaces around the name are deliberate: the stored nickname must keep them. The description
  // is put together from the brand and model facets, "Lumen" and "X".
  await type('Device Nickname', ' Mine ');
  await press('Continue');
  expect(enrolled().lastDeviceAdded).toMatchObject({
    nickName: ' Mine ',
    description: 'Lumen X',
    diagnosticStatus: 'PASSED',
  });
  expectRoute('RegistrationCompleteScreen');
});

// The first press adds the tablet but fails to get a link, the second gets the link for the tablet
// already added, and the third, after going back, reuses that link.
test('a tablet is added once and gets one link, however often Continue is pressed', async () => {
  allowConsole(/Failed to generate|Url for QR Code not generated/);
  await openNaming(DeviceType.Tablet, 'NOLINK');
  await press('Continue');
  await dismissAlert();
  await press('Continue');
  // Kept from the first successful visit, to show that the later press arrives with the very same
  // params.
  const { params } = currentRoute();
  await goBack();
  await press('Continue');
  expect(currentRoute()).toMatchObject({ name: 'WebDiagnosticsQRCodeScreen', params });
  expect(enrolled().mobileDevices.filter(({ imei }) => imei === 'NOLINK')).toHaveLength(1);
  const request = { deviceType: 'TABLET', deviceIdFromInventory: enrolled().lastDeviceAdded?.id };
  // Comparing with a two-element array also checks the length: one failed and one successful
  // request, and none for the third press.
  expect(linkRequests()).toMatchObject([request, request]);
});

test('while the device is being added, no way leads back to the steps that would add it again', async () => {
  await openNaming(DeviceType.Tablet);
  // Holds back the server's answer, so the checks up to release run while the device is still
  // being added.
  const release = servers.hold('createDevice');
  await press('Continue');
  expect(screen.queryByLabelText(/back/i)).toBeNull();
  await settled(phone.hardwareBack.press);
  // Of another request of the inventory.
  const { dispatch } = await storePromise;
  // Raises the shared inventory error flag from outside; naming must not take it for a failure of
  // its own request and show an alert.
  await settled(() => dispatch(SetErrorState({ error: true })));
  expect(phone.showing).toBeUndefined();
  await settled(release);
  expectRoute('WebDiagnosticsQRCodeScreen');
});

test('the gateway makes links only for the user’s own devices, and a refused token is renewed for one', async () => {
  await openNaming(DeviceType.Tablet);
  await press('Continue');
  // Takes a request the app really sent, so that each variation below differs from a valid one in
  // a single field.
  const own = linkRequests()[0] as Parameters<typeof createDiagnosticsUrl>[0];
  for (const change of [{ certificateNumber: '0' }, { deviceIdFromInventory: 1 }]) {
    await expect(createDiagnosticsUrl({ ...own, ...change })).rejects.toThrow(/no such/);
  }
  // An expired token must not surface as an error: the call still resolves with a usable link.
  const renewed = await createDiagnosticsUrl({ ...own, oktaAccessToken: 'expired' });
  expect(renewed.diagnosticsUrl).toContain('/pages/test/');
});

// Going back and pressing Continue a second time checks that the serial number survives a repeated
// pass through naming.
test('a watch’s test opens with its number, also at the second try', async () => {
  await openNaming(DeviceType.Watch);
  await press('Continue');
  await goBack();
  await press('Continue');
  servers.cutOff.add('CreateWebDiagnosticsUrl');
  await press('Start Test');
  // Waits up to four seconds for the button's label to return, which shows that the failed request
  // has ended before the alert is dismissed.
  await screen.findByText('Start Test', undefined, { timeout: 4000 });
  await dismissAlert();
  servers.cutOff.clear();
  await press('Start Test');
  expect(linkRequests().at(-1)).toMatchObject({ deviceType: 'SMARTWATCH', deviceIdentityNumber: 'SERIAL1' });
  // Exactly one opened address is expected, so the attempt that was cut off must not have opened
  // anything.
  expect(phone.received.opened).toEqual([expect.stringContaining('/pages/test/')]);
  expectRoute('AddMoreDevicesScreen');
});

// Covers three outcomes in turn: a number refused in the form, one that fails after sending, and
// one that succeeds.
test('another phone is invited, and invited again', async () => {
  await open('UserNotOnDeviceScreen');
  const send = async (number: string) => {
    await type('Mobile Number', number);
    await press('Send Message');
  };
  // Ten digits without the country code are refused before any link is requested.
  await send('2025550142');
  expect(screen.getByText('Mobile number is not valid')).toBeOnTheScreen();
  expect(linkRequests()).toEqual([]);
  // Both numbers pass the form's check but fail later, so an alert appears and the field's own
  // error must be gone.
  for (const number of ['12025550177', '12025550178']) {
    await send(number);
    await dismissAlert();
    expect(screen.queryByText('Mobile number is not valid')).toBeNull();
  }
  await send('+12025550142');
  expect(screen.getByText(/sent to \+1 \(202\) 555-0142\./)).toBeOnTheScreen();
  await press('Resend');
  expect(screen.getByText('Message has been resent')).toBeOnTheScreen();
  // The device is stored under the ten-digit number, without +1, and resending must not add a
  // second one.
  expect(enrolled().mobileDevices.filter(({ lineNumber }) => lineNumber === '2025550142')).toHaveLength(1);
  await press('Done');
  await press('No');
  await press('Continue');
  expectRoute('Dashboard');
});

// Despite the alert, each refused number must remain in the IMEI store. Leaving the enrolment then
// empties the store, through the cleanup of the stack.
test('a refused number stays in its field, and is forgotten with the enrolment', async () => {
  await open('DeviceImeiScreen');
  // Pairs each number with the alert it must cause: the general one, or the one for a device that
  // can't be registered.
  for (const [imei, alert] of [
    ['351000050000004', 'Something went wrong'],
    ['351000080000008', 'Your Device is not eligible for Registration'],
  ] as const) {
    await type('IMEI Number', imei);
    await press('Continue');
    await dismissAlert(alert);
    expect(await getImei()).toBe(imei);
  }
  // Tests also see the close button of the hidden header, which asks first.
  const inBar = screen.getAllByLabelText('Close').filter(({ props }) => !props.testID);
  for (const button of inBar) await press(button);
  expectRoute('Dashboard');
  expect(await getImei()).toBe('');
});

// Leaving the congratulations early must also cancel whatever they would have done after a delay.
test('who leaves the congratulations isn’t offered more devices', async () => {
  await openApp({ account: 'hana@example.com' });
  // Switched on only after the app has opened, so that its start still runs on real timers.
  jest.useFakeTimers();
  await goTo('DiagnosticsViewModalStack', { screen: 'RegistrationCompleteScreen' });
  await goBack();
  // Lets two seconds go by, in which a leftover timer could still navigate away from the
  // dashboard.
  await pass(2000);
  expectRoute('Dashboard');
});

// Runs once for each button on the final screen, with the route it must lead to.
test.each([
  ['Skip', 'Dashboard'],
  ['View Repair Options', 'RepairOptionsScreen'],
] as const)('out of retakes, “%s” leaves the enrolment', async (button, route) => {
  await open('DeviceDiagnosticsModalScreen');
  phone.hardwareTests.prepare({ TOUCH_SCREEN: 'fail' });
  await press('Continue');
  // One first run and three retakes make four failures, each prepared before its run. The counter
  // must read 3, 2 and 1 before the last retake is used up.
  for (const left of [3, 2, 1]) {
    const retake = await screen.findByText(`Retake Failed Test (${left} Left)`);
    phone.hardwareTests.prepare({ TOUCH_SCREEN: 'fail' });
    await press(retake);
  }
  await press(button);
  expectRoute(route);
  // Hidden elements are included because a screen covered by another would otherwise go unseen;
  // the result screen must be gone, not just covered.
  expect(screen.queryByText('Out of retake opportunities.', { includeHiddenElements: true })).toBeNull();
});

test('without the hardware tests, the phone is offered those on the web', async () => {
  await open('DeviceDiagnosticsModalScreen');
  // The native module is withdrawn after the introduction has opened, so its absence must be
  // noticed when Continue is pressed.
  await settled(() => phone.availability.lack('RNQBHardwareTests'));
  await press('Continue');
  expectRoute('UserNotOnDeviceScreen');
});

// Passes a 2000-character address straight to the screen, and waits for the alert text because the
// screen is loaded lazily.
test('a link that no QR code can hold is reported', async () => {
  await open('WebDiagnosticsQRCodeScreen', { url: 'a'.repeat(2000) });
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
});
