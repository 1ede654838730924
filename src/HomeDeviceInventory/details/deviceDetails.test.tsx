// @tenant ulmoraTotalDeviceProtection @system ios
import {
  currentRoute,
  goTo,
  openApp,
  press,
  screen,
  servers,
  settled,
  state,
  type,
  waitFor,
} from '@/testing/app';
import { measureViewsAt } from '@/testing/measuring';
import { GetdeviceTypesSuccess, SaveUserData } from '../actions';
import type { DeviceSearchResult, InventoryUserData } from '../records';
import { selectDevices, selectDeviceTypes, selectUserData, seleczUvozavDevices } from '../selectors';

const formFailure = "We Couldn't submit the form.";
/**
 * Type 0 is a valid id that is also falsy, so a truthiness check anywhere on the way to the store
 * would lose it.
 */
const fridge: DeviceSearchResult = {
  brand: 'Borealis',
  model: 'Frost 400',
  displayName: 'Fridge',
  type: 0,
  deviceTypeCode: 'REFR',
  catalogSource: 'ESS',
};

/**
 * Reads the state anew on each call, so it sees what the last step changed. Home devices and
 * enrolled ones are searched together, and a name in neither gives undefined.
 */
const stored = (name: string) =>
  [...selectDevices(state()).devices, ...seleczUvozavDevices(state()).mobileDevices].find(
    ({ nickName }) => nickName === name,
  );
/**
 * The name must match to the letter, curly apostrophes included; an unknown one would open the
 * screen with an undefined id.
 */
const openStored = (name: string) => goTo('DeviceDetailsScreen', { id: stored(name)?.id });
/**
 * The action gets a whole record, so the changes are laid over the current one. A key given as
 * undefined overwrites its value, and a list such as subFeatures is replaced, not extended.
 */
const changeUserData = (changes: Partial<InventoryUserData>) =>
  settled(() => store.dispatch(SaveUserData({ ...selectUserData(state()), ...changes })));

async function openForm(deviceSearchResult: DeviceSearchResult) {
  await goTo('DeviceDetailsScreen', { deviceSearchResult });
  await press('Add Device');
}

/**
 * The dropdown is found by the text that it shows: the prompt while there is no type, and the
 * type's name once there is one.
 */
async function chooseType(name: string, shown = 'Choose Device Type') {
  measureViewsAt(0, 100);
  await press(shown);
  await press(name);
}

/**
 * The helpers above read this only when they are called, by which time beforeEach has filled it.
 */
let store: Awaited<ReturnType<typeof openApp>>['store'];

beforeEach(async () => {
  ({ store } = await openApp({
    registered: true,
    via: 'MyDevicesStackNavigator',
    route: 'PostRegistrationScreen',
  }));
});

describe('adding', () => {
  test('a match of type 0 becomes a stored device, after a name that was in use', async () => {
    await goTo('DeviceDetailsScreen', { deviceSearchResult: fridge });
    expect(screen.getByText('You have to add the device to file a claim.')).toBeOnTheScreen();
    await press('Add Device');
    await type('Device Nickname', 'kitchen fridge');
    await press('Add');
    expect(screen.getByText('Name in use by another device')).toBeOnTheScreen();
    // A refused name is reported at its own field, so the general failure of the sheet has to stay
    // hidden.
    expect(screen.queryByText(formFailure)).toBeNull();

    await type('Device Nickname', 'Garage Fridge');
    await press('Add');
    expect(screen.getByText('Frost 400 Added to Your Inventory')).toBeOnTheScreen();
    // The id 0 has to arrive as 0, not as undefined.
    expect(stored('Garage Fridge')).toMatchObject({ deviceTypeId: 0, catalogSource: 'ESS' });
    expect(screen.getByText('Upload Purchase Receipt')).toBeOnTheScreen();

    // The form is opened a second time to show that the earlier refusal doesn't come back with it.
    await press('Edit');
    expect(screen.queryByText('Name in use by another device')).toBeNull();
  });

  // The first two rows differ only in the nickname, which is what makes the test server answer
  // differently. The third has an ordinary name and fails because the inventory id is overwritten
  // with undefined.
  test.each([
    ['the server fails', 'Broken', {}],
    ['the server answers nothing', 'Nothing', {}],
    ['there is no inventory', 'Fine', { inventoryId: undefined }],
  ])('the form says so when %s', async (_, name, userData) => {
    await changeUserData(userData);
    await openForm(fridge);
    await type('Device Nickname', name);
    await press('Add');
    expect(screen.getByText(formFailure)).toBeOnTheScreen();
  });

  test('types whose load had failed come with the form', async () => {
    // With the list emptied before the form opens, the type chosen below can only come from a load
    // that happened afterwards.
    await settled(() => store.dispatch(GetdeviceTypesSuccess([])));
    await openForm({ ...fridge, type: undefined, deviceTypeCode: undefined });
    await chooseType('Refrigerators');
    expect(screen.getByText('Refrigerators')).toBeOnTheScreen();
  });

  test('a match without a type asks for one', async () => {
    await openForm({ ...fridge, type: undefined, deviceTypeCode: undefined });
    await press('Add');
    expect(screen.getByText('This field is required.')).toBeOnTheScreen();
    await chooseType('Cameras');
    await press('Add');
    // Nothing was typed as a nickname, so the device is stored under the displayName of the match.
    expect(stored('Fridge')?.deviceType?.code).toBe('CAME');
  });

  test('by hand no field may be blank, and the only type there is needs no choosing', async () => {
    // Cut down to its first entry, the list leaves one type. The test never chooses it, yet the
    // device must end up with its id, 0.
    await settled(() =>
      store.dispatch(GetdeviceTypesSuccess(selectDeviceTypes(state()).deviceTypes.slice(0, 1))),
    );
    await openForm({ catalogSource: 'USER', brand: 'x', model: 'x', displayName: 'x' });
    // Two spaces are text but still count as blank, so the first Add must not reach the server.
    await type('Brand', '  ');
    await type('Model', 'Cool 1');
    await type('Device Nickname', 'Cellar');
    await press('Add');
    expect(servers.sent('createDevice')).toEqual([]);
    await type('Brand', 'Acme');
    await press('Add');
    expect(stored('Cellar')).toMatchObject({ make: 'Acme', model: 'Cool 1', deviceTypeId: 0 });
  });

  test('a tablet is enrolled, not saved', async () => {
    await openForm({ catalogSource: 'USER' });
    await chooseType('Tablets');
    await press('Add');
    expect(servers.sent('createDevice')).toEqual([]);
    expect(currentRoute().name).toMatch(/^(DiagnosticsViewModalStack|DeviceDiagnosticsModalScreen)$/);
    // The parameters are searched as JSON text, so it doesn't matter how deeply the navigator
    // nests them.
    expect(JSON.stringify(currentRoute().params)).toContain('"deviceType":"Tablet or iPad"');
  });

  test('a phone from the catalogue leads to what its coverage needs', async () => {
    const phoneType = selectDeviceTypes(state()).mobileDeviceTypes.find(({ code }) => code === 'SMPH');
    // The code SMPH makes the type be looked up among the mobile types, where this id belongs. No
    // Add follows: pressing Add Device has to lead on by itself.
    await openForm({ ...fridge, type: phoneType?.id, deviceTypeCode: 'SMPH' });
    expect(currentRoute().name).toMatch(/^(DiagnosticsViewModalStack|CoverageDescriptionScreen)$/);
    expect(JSON.stringify(currentRoute().params)).toContain(JSON.stringify(phoneType));
  });
});

describe('changing', () => {
  test('a catalogue device is renamed, also where its type is unknown', async () => {
    // Without types the stored type id finds nothing, so the device counts as incomplete although
    // it has a make, a model and a nickname. That is why the button below reads "Add more details"
    // and not "Edit".
    await settled(() => store.dispatch(GetdeviceTypesSuccess([])));
    await openStored('Living Room TV');
    await press('Add more details');
    await type('Device Nickname', 'Den TV');
    await press('Save');
    expect(stored('Den TV')).toMatchObject({ make: 'Aurel', deviceType: { code: 'SMTV' } });
  });

  test('a device that lacks details gets them', async () => {
    await openStored('Wi-Fi Router');
    await press('Add more details');
    await type('Brand', 'Meshway');
    await type('Model', 'AX6000');
    await press('Save');
    expect(screen.getByText('Meshway AX6000')).toBeOnTheScreen();
    // Once make and model are there the device is complete, and the heading swaps this button for
    // Edit.
    expect(screen.queryByText('Add more details')).toBeNull();
  });

  test('a closed form keeps brand, model and type; only a name that wasn’t sent is gone', async () => {
    await openStored('Work Laptop');
    await press('Edit');
    await type('Brand', 'Acme');
    // Laptops is the device's present type, and so the text on the dropdown.
    await chooseType('Cameras', 'Laptops');
    await type('Device Nickname', 'Oops');
    await press('Cancel');
    await press('Edit');
    expect(screen.getByLabelText('Device Nickname').props.defaultValue).toBe('Work Laptop');
    // Saved without typing again: Acme and Cameras must have outlasted the Cancel, while the
    // nickname went back to the stored one.
    await press('Save');
    expect(stored('Work Laptop')).toMatchObject({ make: 'Acme', deviceType: { code: 'CAME' } });
  });

  test('a phone is renamed, after a failure', async () => {
    await openStored('Hana’s Phone');
    await press('Edit');
    await type('Phone Nickname', 'Broken');
    await press('Confirm');
    expect(screen.getByText('Unable to submit form.')).toBeOnTheScreen();
    // The form stays open after the failure, so the second name goes into the same field.
    await type('Phone Nickname', 'Mine');
    await press('Confirm');
    // The IMEI shows that the same phone was renamed.
    expect(stored('Mine')?.imei).toBe('356938035643809');
  });

  // Rows one and two differ only in the user's number: the right to rename one's own phone holds
  // when it equals the phone's line number. Row three ignores the number, and row four has a
  // feature that grants no renaming.
  test.each([
    ['EDIT_DEVICE_NAME_FOR_USER_PHONE', '2025550105', true],
    ['EDIT_DEVICE_NAME_FOR_USER_PHONE', '2025550199', false],
    ['EDIT_DEVICE_NAMES_ALL_PHONES', '2025550199', true],
    ['FILE_A_CLAIM', '2025550105', false],
  ])('with %s, the user of %s may rename a phone: %s', async (subFeature, phoneNumber, may) => {
    await changeUserData({ subFeatures: [{ type: subFeature }], phoneNumber });
    await openStored('Hana’s Phone');
    expect(screen.queryByText('Edit') !== null).toBe(may);
  });
});

// Each question is the lead of its kind of device, followed by the nickname in quotes, and serves
// here as the label of the field to type into.
test.each([
  ['Work Laptop', 'To remove this Device type "Work Laptop" below.'],
  ['Hana’s Phone', 'To remove this Phone from coverage type "Hana’s Phone" below.'],
])('%s is removed once its name is typed', async (name, question) => {
  await openStored(name);
  // It shows together with the guides above it.
  await waitFor(() => expect(screen.getByText('Remove Device')).toBeVisible(), { timeout: 4000 });
  await press('Remove Device');
  await type(question, name);
  await press('Remove');
  expect(stored(name)).toBeUndefined();
  // Removal leads back to the screen that beforeEach opened, as the details have no device left to
  // show.
  expect(currentRoute().name).toBe('PostRegistrationScreen');
});

// Each row lists the expected parts in the order of the screen. An empty claim address takes away
// the claim, receiptUploadEnabled the receipt, and an empty subFeatures leaves the laptop with its
// coverage alone.
test.each<[string, Partial<InventoryUserData>, string[]]>([
  ['Hana’s Phone', {}, ['Loss and Theft', 'Accidental Damage', 'File a Claim', 'Upload Purchase Receipt']],
  ['Sam’s Phone', {}, ['Add a device to view coverage details and access claims.']],
  ['Living Room TV', { fileClaimUrl: '' }, ['Upload Purchase Receipt']],
  ['Living Room TV', { receiptUploadEnabled: false }, ['File a Claim']],
  ['Work Laptop', { subFeatures: [] }, ['Accidental Damage']],
])('the coverage of %s with %j', async (name, userData, shown) => {
  await changeUserData(userData);
  await openStored(name);
  // The pattern covers each part that may appear, so a part too many fails the comparison just as
  // a missing one does.
  const parts = screen.getAllByText(
    /^(Loss and Theft|Accidental Damage|File a Claim|Upload Purchase Receipt|Add a device to view.*)$/,
  );
  // A text may consist of several children, which are joined before they are compared.
  expect(parts.map(({ children }) => children.join(''))).toEqual(shown);
});
