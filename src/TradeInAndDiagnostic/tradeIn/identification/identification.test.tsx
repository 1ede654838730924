// @tenant brelvin
import { DeviceType } from '@/config/deviceKinds';
import { phone } from '@/platform/phone/phone';
import { getImei } from '@/services/imeiStore';
import { currentRoute, openApp, press, screen, servers, startApp, tracked, type } from '@/testing/app';
import { enterNumber, identify, ordinaryImei } from '@/testing/tradeIn';
import { saveImeiSerial } from './imeiSerial';

/**
 * Reads the latest request, so a check made after a pick sees the newest search; undefined before
 * the first.
 */
const lastSearch = () => servers.sent('searchKorvelLogisticsDevices').at(-1)?.variables;
/**
 * Looks for presence, not for being enabled: the button is expected to be missing until the picks
 * are complete.
 */
const canContinue = () => screen.queryByRole('button', { name: 'Continue' }) !== null;

/**
 * `field` is the text the field shows now: its prompt before a pick and the picked value
 * afterwards, as in pick('Aurel', 'Lumen').
 */
async function pick(field: string, value: string) {
  await press(field);
  // The list has a window of its own, which a test draws inside the hidden screen.
  await press(screen.getByText(value, { includeHiddenElements: true }));
}

test('a number that leaves nothing open leads straight to the estimate', async () => {
  // Typed with spaces and a hyphen, yet the stored number must equal ordinaryImei.
  await identify({ number: '35 000005-000000 5' });
  for (const text of ['$400', '$80', 'Lumen 5', '128GB', ordinaryImei])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(await getImei()).toBe(ordinaryImei);
});

// Each row pairs a number with the text its refusal shows, as a whole string or a pattern for part
// of it.
test.each([
  ['351000040000007', 'IMEI Not Recognized'],
  ['351000050000004', 'Trade-In Unavailable'],
  ['351000060000002', /you can still recycle it/],
  ['351000070000000', 'IMEI Not Recognized'],
  ['351000080000008', 'IMEI Not Recognized'],
  ['351000100000004', /Please contact Brelvin/],
])('%s is refused with “%s”', async (number, text) => {
  await identify({ number });
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(currentRoute().name).toBe('ImeiSerialCollectionScreen');
  // A refusal counts as a start too, since submit tracks the event before it looks at the outcome.
  expect(tracked('Trade-in flow started')).toHaveLength(1);
});

test('a lost connection says nothing about the device, and the number stays for the next try', async () => {
  await enterNumber();
  servers.isReachable = false;
  await press('continue-btn');
  expect(screen.getByText('A Network Error Occurred')).toBeOnTheScreen();
  await press('Got It');
  servers.isReachable = true;
  // Nothing is typed again, so reaching the estimate proves that the field kept its number.
  await press('continue-btn');
  expect(currentRoute().name).toBe('EstimatedValueScreen');
});

test('a build without the tests begins no trade-in', async () => {
  phone.availability.lack('RNQBHardwareTests');
  await openApp({ registered: true });
  expect(screen.getByText('This phone can’t be tested here')).toBeOnTheScreen();
});

test('a number that was saved stands in the field, ready to be sent', async () => {
  await startApp({ registered: true });
  // Stored before openApp, because the entry screen reads the number when it mounts.
  await saveImeiSerial(ordinaryImei);
  await openApp();
  await press(screen.getByRole('radio', { name: /Smartphone/ }));
  await press('Continue');
  await press('continue-btn');
  expect(await getImei()).toBe(ordinaryImei);
});

test('an accepted offer is told under the field until the number changes', async () => {
  await identify({ number: '351000090000006' });
  expect(screen.getByText(/already accepted an offer/)).toBeOnTheScreen();
  // A changed number clears the problem and with it the message.
  await type(/^Enter Your/, ordinaryImei);
  expect(screen.queryByText(/already accepted an offer/)).toBeNull();
});

test('nothing goes on when the number can’t be stored', async () => {
  await enterNumber();
  const { keyValueStore } = await import('@/platform/keyValueStore');
  // Mocked after the number is entered, so writes made until then still work. The device is found,
  // so submit throws the error on and `attempt` shows it.
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('Full'));
  await press('continue-btn');
  expect(screen.getByText('Server Error')).toBeOnTheScreen();
  expect(currentRoute().name).toBe('ImeiSerialCollectionScreen');
});

test('a failed estimate is told over make and model, where it can be asked for again', async () => {
  await identify({ number: '351000110000002' });
  // The message already stands over make and model, so closing it must leave that screen in place.
  await press('Got It');
  expect(currentRoute().name).toBe('MakeAndModelSelectionScreen');
  await press('Continue');
  expect(screen.getByText('Server Error')).toBeOnTheScreen();
});

test('each pick narrows the next, a list of one must still be picked, and a new pick clears what follows', async () => {
  await identify({ number: '351000030000009', deviceType: DeviceType.Watch });
  expect(screen.queryByText('Choose your model')).toBeNull();
  await pick('Choose your brand', 'Aurel');
  await pick('Choose your model', 'Pace');
  await pick('Choose your size', '42mm');
  await pick('Choose your connectivity', 'Cellular');
  // Four of the five fields are filled at this point.
  expect(canContinue()).toBe(false);
  await pick('Choose your case type', 'Titanium');
  expect(canContinue()).toBe(true);
  expect(lastSearch()).toMatchObject({
    input: { itemGroup: 'Smart Watch', carrier: 'Unlocked', storageSize: null, top: 1 },
  });

  // A new brand empties the fields after it: the search goes out with null for model and material,
  // and the old size is gone.
  await pick('Aurel', 'Lumen');
  expect(lastSearch()).toMatchObject({
    input: { manufacturer: 'Lumen', marketingName: null, material: null },
  });
  expect(screen.getByText('Choose your model')).toBeOnTheScreen();
  expect(screen.queryByText('42mm')).toBeNull();
  expect(canContinue()).toBe(false);
});

test('what the number told is fixed, and a pick counts though its refresh fails', async () => {
  await identify({ number: '351000010000003' });
  // The model came from the number, so its field is locked, while the storage is still open.
  expect(screen.getByRole('button', { name: 'Lumen 5' })).toBeDisabled();
  servers.cutOff.add('searchKorvelLogisticsDevices');
  await pick('Choose your storage capacity', '512GB');
  // The failure may take a while to appear, so this waits up to 10 seconds, and the test's own
  // limit is raised to 20.
  await screen.findByText('Server Error', {}, { timeout: 10_000 });
  await press('OK');
  servers.cutOff.clear();
  // The estimate is reached after the failed search without picking again, so the pick was kept.
  await press('Continue');
  expect(screen.getByText('$480')).toBeOnTheScreen();
}, 20_000);

test('a device that isn’t listed can be recycled', async () => {
  await identify({ number: '351000020000001', deviceType: DeviceType.Tablet });
  await press('Can’t find your device?');
  await press('Recycle Device');
  // One event and one opened page are expected, since both arrays are compared at full length.
  expect(tracked('Trade-in unavailable')).toMatchObject([
    { extras: { Reason: 'Device not found', 'Device type': 'Tablet' } },
  ]);
  expect(phone.received.opened).toEqual([expect.stringMatching(/recycling$/)]);
});

test('the sections of the help open one by one', async () => {
  await enterNumber({ deviceType: DeviceType.Tablet });
  // The same button opens and closes its section, and opening this one leaves the IMEI section
  // closed.
  await press('How to find serial number');
  expect(screen.getByText('On the back of your tablet')).toBeOnTheScreen();
  expect(screen.queryByText('Scroll down to look for IMEI')).toBeNull();
  await press('How to find serial number');
  expect(screen.queryByText('On the back of your tablet')).toBeNull();
});
