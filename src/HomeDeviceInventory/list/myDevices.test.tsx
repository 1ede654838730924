// @tenant ulmoraTotalDeviceProtection @system android
import { Dimensions } from 'react-native';
import { getValue } from '@/services/storage/storedValues';
import {
  currentRoute,
  goBack,
  leaveAndReturn,
  openApp,
  pass,
  press,
  screen,
  servers,
  settled,
  startApp,
  state,
  type,
} from '@/testing/app';
import { seleczUvozavDevices } from '../selectors';

const empty = /^You currently have no devices/;
const failure = 'We couldn’t load your devices.';
/**
 * Without an account the key is left out altogether, so a test that has already started the app
 * with one can open the screen without naming it again.
 */
const open = (account?: string) =>
  openApp({ ...(account && { account }), via: 'MyDevicesStackNavigator', route: 'PostRegistrationScreen' });

/**
 * Types a term and lets half a second pass, so the time since the last key is already 500 ms when
 * a test goes on.
 */
async function search(term: string) {
  await press('device-search');
  await type('eg. Amazon Echo', term);
  await pass(500);
}

// Runs once for each operation, since the failure of a single one must be enough to show the
// message in place of the empty hint.
test.each(['createOrGetInventory', 'devices', 'deviceTypesCovered'])(
  'a failed %s is no empty inventory, and can be repeated',
  async (operation) => {
    await startApp({ account: 'hana@example.com' });
    // Cut off after the start but before the screen opens, so that the failure meets the requests
    // made on the way to the list.
    servers.cutOff.add(operation);
    await open();
    expect(screen.getByText(failure)).toBeOnTheScreen();
    expect(screen.queryByText(empty)).toBeNull();

    servers.cutOff.delete(operation);
    await press('Try Again');
    expect(screen.getByText('Living Room TV')).toBeOnTheScreen();
    expect(screen.getByText('Hana’s Phone')).toBeOnTheScreen();
    // Looked up in the store because the nicknames on the cards don't depend on the device types
    // and so can't prove that these were loaded.
    expect(state().homeDeviceInventory.deviceType.deviceTypes).not.toHaveLength(0);
    expect(screen.queryByText(failure)).toBeNull();
  },
);

test('a window that grows wide still shows the home devices', async () => {
  await open('hana@example.com');
  const window = Dimensions.get('window');
  // Steps over 575 to 576 and on to 992, which covers a change in the number of columns. The last
  // width is the original one, so that later tests find the window as it was.
  for (const width of [575, 576, 992, window.width]) {
    await settled(() => Dimensions.set({ window: { ...window, width } }));
    expect(screen.getByText('Living Room TV')).toBeOnTheScreen();
  }
});

// Guards the windowing of the list: if the home devices were mapped in a plain scroll view, all
// 500 names would be found.
test('of 500 devices only the first are drawn', async () => {
  await open('collector@example.com');
  expect(screen.getAllByText(/^Device \d+$/).length).toBeLessThan(50);
});

test('an enrolled phone’s sheet leads to its claim', async () => {
  await open('hana@example.com');
  // This account has one pending device beside the covered phone, so both kinds of card are on the
  // screen.
  expect(screen.getAllByText('Needs Test')).toHaveLength(1);
  await press(/Hana’s Phone/);
  expect(screen.queryByText('Reassign Device')).toBeNull();
  await press('File a Claim');
  expect(currentRoute()).toMatchObject({
    name: 'QBHPortal',
    params: { uri: expect.stringContaining('claims') },
  });
});

test('a device that has passed its tests elsewhere is covered when the user comes back', async () => {
  await open('hana@example.com');
  // Copies the devices from the store and changes only their status, so that the badge can vanish
  // for no other reason.
  const tested = seleczUvozavDevices(state()).mobileDevices.map((device) => ({
    ...device,
    diagnosticStatus: 'PASSED',
  }));
  servers.answer('devices', { data: { devices: tested } });
  // Coming back makes DeviceList ask for the enrolled devices again, which now brings the answer
  // set above.
  await leaveAndReturn();
  expect(screen.queryByText('Needs Test')).toBeNull();

  // A reload that fails in the background must leave the cards in place and show no message.
  servers.cutOff.add('devices');
  await leaveAndReturn();
  expect(screen.getByText('Hana’s Phone')).toBeOnTheScreen();
  expect(screen.queryByText(failure)).toBeNull();
});

describe('the search', () => {
  beforeEach(async () => {
    await open('hana@example.com');
    // Switched on only after the screen has opened, so the opening itself runs on real time and
    // just the search delays are controlled by the test.
    jest.useFakeTimers();
  });

  test('shows four matches at most, and keeps the three latest terms that led to one', async () => {
    await search('Aurel');
    expect(screen.getAllByText(/^Aurel .* (Smart TV|Soundbar|Media Player|Projector)$/)).toHaveLength(4);
    await press('Back');
    // "Aurel" and "Frost" give Frost, Aurel. "AUREL" counts as the same term and doesn't move to
    // the front, or it would still be among the last three. "Jet" and "Dial" then push the older
    // ones back, which leaves Dial, Jet, Frost.
    for (const [term, match] of [
      ['Aurel', /Soundbar$/],
      ['Frost', /Refrigerator$/],
      ['AUREL', /Soundbar$/],
      ['Jet', /Printer$/],
      ['Dial', /Thermostat$/],
    ] as const) {
      await search(term);
      await press(match);
      await goBack();
    }
    expect(await getValue('SEARCH_HISTORY_STORAGE_KEY')).toBe('["Dial","Jet","Frost"]');

    await press('device-search');
    await press('Jet');
    expect(screen.getByDisplayValue('Jet')).toBeOnTheScreen();
    await press('Clear');
    expect(screen.queryByText('Recent Searches')).toBeNull();
  });

  test('offers adding by hand three seconds after the last key, with the term of that moment', async () => {
    await search('Toaster');
    // With the 500 ms from search this makes 2900 ms, just short of the three seconds; the next
    // 100 ms complete them.
    await pass(2400);
    expect(screen.queryByText('Add this device anyway')).toBeNull();
    await pass(100);
    expect(screen.getByText('"Toaster".')).toBeOnTheScreen();
    await press('Add this device anyway');
    // Lets the screen's pause between the two sheets run out, as the form is opened only after it.
    await pass(500);
    expect(currentRoute().params).toEqual({
      deviceSearchResult: {
        catalogSource: 'USER',
        brand: 'Toaster',
        model: 'Toaster',
        displayName: 'Toaster',
      },
    });
    expect(state().homeDeviceInventory.deviceDetails).toMatchObject({
      showDeviceDetailsForm: true,
      showAddDeviceButton: true,
    });

    await goBack();
    expect(state().homeDeviceInventory.deviceDetails.showDeviceDetailsForm).toBe(false);
  });
});

test('a search that fails doesn’t say that nothing matches, and can be repeated', async () => {
  await open('hana@example.com');
  jest.useFakeTimers();
  servers.cutOff.add('/catalog');
  await search('Frost');
  // Long enough for the offer to add by hand, which must appear even though the search failed.
  await pass(3000);
  expect(screen.queryByText(/Couldn't find results/)).toBeNull();
  expect(screen.getByText('Add this device anyway')).toBeOnTheScreen();

  servers.cutOff.delete('/catalog');
  await press('Try Again');
  await pass(500);
  expect(screen.getByRole('button', { name: /^Borealis Frost 400/ })).toBeOnTheScreen();
  expect(screen.queryByText('Try Again')).toBeNull();
});
