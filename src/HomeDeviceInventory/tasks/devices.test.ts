// @tenant home
import type { UnknownAction } from '@reduxjs/toolkit';
import { identityProviderSdk } from '@/platform/identityProvider';
import { keyValueStore } from '@/platform/keyValueStore';
import { storePromise } from '@/services/appStore';
import { getImei, saveImei } from '@/services/imeiStore';
import { currentRoute, drawHook, screen, servers, settled, state } from '@/testing/app';
import * as actions from '../actions';
import { isDuplicateNickname } from '../failures';
import type { InventoryDevice } from '../records';
import { useContractInfo } from '../useContractInfo';

// The tests read the first TV and the first phone straight away, so this has to leave both lists
// filled.
beforeEach(() => drawHook(useContractInfo, { carrier: 'qb_home_plus_mobile', account: 'hana@example.com' }));

const inventory = () => state().homeDeviceInventory;
const names = () => inventory().device.devices.map(({ nickName }) => nickName);
/**
 * Looks into the state at each call, so after a change it gives the new object, and after a
 * removal the next device.
 */
const tv = () => inventory().device.devices[0] as InventoryDevice;
const phone = () => inventory().enrolledDevice.mobileDevices[0] as InventoryDevice;
const keyOf = ({ id, inventoryId }: InventoryDevice) => ({ id, inventoryId });
/**
 * The same stub serves home and enrolled devices; its goBack counts how often a screen was closed.
 */
const screenThatIs = (isFocused: boolean) => ({ goBack: jest.fn(), isFocused: () => isFocused });

/**
 * Dispatches all the actions in one go, without waiting between them, so their tasks can overlap.
 * Actions that need the outcome of an earlier one belong in a call of their own.
 */
async function send(...all: UnknownAction[]) {
  const store = await storePromise;
  await settled(() => all.map(store.dispatch));
}

const quickAdd = (nickName: string) =>
  actions.AddDevice({ device: { inventoryId: tv().inventoryId, nickName, deviceTypeId: 0 }, quickAdd: true });
const rename = (nickName: string) => actions.EditDevice({ device: { ...keyOf(tv()), nickName } });
const enrol = (deviceTypeCode: string, nickName = 'New') =>
  actions.AddMobileDevice({ inventoryId: phone().inventoryId, nickName, deviceTypeCode, imei: '1' });

test('a quick add shows in the list; a refused one says so', async () => {
  await send(quickAdd('Fridge'));
  expect(inventory().device.devices.at(-1)).toMatchObject({ nickName: 'Fridge', deviceTypeId: 0 });
  // The same name again, which the server refuses.
  await send(quickAdd('Fridge'));
  expect(screen.getByText('Something went wrong!')).toBeOnTheScreen();
  expect(inventory().loadingState.loading).toBe(false);
  // The message is JSON text that wraps the name and message of the failure, and the whole of it
  // is pinned here.
  expect(inventory().error.message).toBe('{"name":"Error","message":"Duplicate Item Name"}');
});

test('a refused token is renewed, although by the phone’s clock it is good', async () => {
  // `exp` counts in seconds, hence the division. It lies a minute ahead, so a look at the expiry
  // alone would find nothing to renew, and the rename can succeed only if the refusal itself leads
  // to a new token.
  const claims = btoa(JSON.stringify({ exp: Date.now() / 1000 + 60 }));
  jest.spyOn(identityProviderSdk, 'getAccessToken').mockResolvedValue({ access_token: `e30.${claims}.x` });
  await send(rename('Big TV'));
  expect(tv().nickName).toBe('Big TV');
  await send(actions.GetSummary());
  expect(inventory().error.error).toBe(false);
});

test('what was stored counts, although its answer was lost', async () => {
  // The server carries these requests out, but their answers get lost. The tasks have to find out
  // in another way that the device and the receipt were stored.
  for (const name of ['createDevice', 'uploadDeviceReceipt']) servers.unheard.add(name);
  await send(quickAdd('Fridge'));
  expect(names()).toContain('Fridge');
  await send(actions.UploadDeviceReceipt({ id: tv().id, image: 'AAAA', extension: 'png' }));
  expect(tv().hasReceipt).toBe(true);
  await send(enrol('TABL', 'Hall Tablet'));
  expect(inventory().enrolledDevice.lastDeviceAdded).toMatchObject({ nickName: 'Hall Tablet' });
  expect(inventory().error.error).toBe(false);
});

test('what was stored counts at the second try, where the list was out of reach, too', async () => {
  servers.unheard.add('createDevice');
  // With the list out of reach as well, the first try can't learn that the fridge was stored, so
  // it doesn't show yet.
  servers.cutOff.add('devices');
  await send(quickAdd('Fridge'));
  expect(names()).not.toContain('Fridge');
  servers.mend();
  // The fridge is on the server since the first try, so this add meets its own name. It has to
  // count as added and not as the duplicate of the quick add test.
  await send(quickAdd('Fridge'));
  expect(names()).toContain('Fridge');
});

test('a device that was removed is gone, although the answer was lost', async () => {
  servers.unheard.add('deleteDevice');
  // Taken beforehand, because after the removal tv() would be another device.
  const removed = tv();
  const navigation = screenThatIs(true);
  await send(actions.DeleteHomeDevice({ ...keyOf(removed), navigation }));
  expect(names()).not.toContain(removed.nickName);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('a renamed device keeps its receipt and all else', async () => {
  await send(actions.UploadDeviceReceipt({ id: tv().id, image: 'AAAA', extension: 'png' }));
  // Read after the upload, so that it includes the receipt.
  const before = tv();
  await send(actions.ShowDeviceDetailsForm(), rename('Big TV'));
  // The reducer swaps the device as a whole, so fields that a rename didn't bring along would be
  // lost here. Only the name and the time of the update may differ.
  expect(tv()).toEqual({ ...before, hasReceipt: true, nickName: 'Big TV', updatedAt: expect.any(String) });
  expect(inventory().deviceDetails.showDeviceDetailsForm).toBe(false);
});

// "work laptop" clashes with "Work Laptop" despite the letter case. A duplicate is told through
// the general error and leaves the form's own error unset; the other failures set it.
test.each([
  ['work laptop', true],
  ['Nothing', false],
  ['Broken', false],
])('renaming to “%s” fails in the open form', async (nickName, isDuplicate) => {
  await send(actions.ShowDeviceDetailsForm(), rename(nickName));
  expect(isDuplicateNickname(inventory().error)).toBe(isDuplicate);
  expect(inventory()).toMatchObject({
    device: { editDeviceStatus: 'ERROR' },
    deviceDetails: { showDeviceDetailsForm: true, deviceDetailsFormError: { error: !isDuplicate } },
  });
});

// One answer brings null and no error, the other an error and no data. Both must count as
// failures, or the four known devices would be lost.
test.each([{ data: { devices: null } }, { errors: [{ message: 'Broken' }] }])(
  'a list that fails keeps the old one',
  async (answer) => {
    servers.answer('devices', answer);
    await send(actions.GetDevices());
    expect(inventory()).toMatchObject({ device: { getDevicesStatus: 'ERROR' }, error: { error: true } });
    expect(names()).toHaveLength(4);
  },
);

test('device types that are answered as null stay a list', async () => {
  // The reducer takes null as "no news", so the three types from the first load remain.
  servers.answer('deviceTypesCovered', { data: { deviceTypes: null } });
  await send(actions.GetDeviceTypes());
  expect(inventory().deviceType.mobileDeviceTypes).toHaveLength(3);
});

test.each([true, false])('a removal closes its screen only while that is on top (%s)', async (isOnTop) => {
  const navigation = screenThatIs(isOnTop);
  await send(
    actions.DeleteHomeDevice({ ...keyOf(tv()), navigation }),
    actions.DeleteMobileDevice({ ...keyOf(phone()), navigation }),
  );
  // Both removals share one stub, so two calls mean one for each. With the screen no longer on
  // top, going back would close some other screen, yet the devices must still go.
  expect(navigation.goBack).toHaveBeenCalledTimes(isOnTop ? 2 : 0);
  expect(names()).not.toContain('Living Room TV');
  expect(inventory().enrolledDevice.mobileDevices).toHaveLength(1);
});

test('a removal that is answered with null has failed', async () => {
  // The test server goes by the device's name here, so the rename has to come before the removal.
  await send(rename('Stubborn'));
  const navigation = screenThatIs(true);
  await send(actions.DeleteHomeDevice({ ...keyOf(tv()), navigation }));
  expect(screen.getByText('Something went wrong!')).toBeOnTheScreen();
  expect(navigation.goBack).not.toHaveBeenCalled();

  // The reload that follows would clear the error.
  servers.hold('devices');
  servers.hold('/inventory/contracts');
  await send(actions.DeleteDevice({ id: tv().id }));
  expect(inventory().error.error).toBe(true);
  // A failed removal must leave the device in the list.
  expect(names()).toContain('Stubborn');
});

test('a removal from the menu reloads, also when the next one overtakes it', async () => {
  // The first loads have already asked for the categories, so the test counts from here.
  const reloads = servers.sent('/inventory/categories').length;
  await send(
    ...inventory()
      .device.devices.slice(0, 2)
      .map(({ id }) => actions.DeleteDevice({ id })),
  );
  // The two removals are sent in one go. If the second cancelled the first, one of the reloads
  // would be missing.
  expect(servers.sent('/inventory/categories')).toHaveLength(reloads + 2);
  expect(names()).toEqual(['Work Laptop', 'Wi-Fi Router']);
});

// Where no next screen is given, the app has to stay on the route where the test began.
test.each([
  ['SMPH', 'RegistrationCompleteScreen'],
  ['SMAR', 'LaunchSmartwatchDiagnosticsScreen'],
  ['TABL', undefined],
])('an enrolled %s is kept, and leads on to %s', async (code, next) => {
  // Gives the enrolment something to clear, or the check of the IMEI below would prove nothing.
  await saveImei('1');
  await send(enrol(code));
  expect(inventory().enrolledDevice.lastDeviceAdded).toMatchObject({ deviceType: { code } });
  expect(await getImei()).toBe('');
  expect(currentRoute()).toMatchObject(
    next ? { name: 'DiagnosticsViewModalStack', params: { screen: next } } : { name: 'Drawn' },
  );
});

test('an IMEI that can’t be cleared doesn’t undo an enrolment', async () => {
  // Refuses a single write; later ones work again. By the title, that write is the clearing of the
  // IMEI, which mustn't turn a finished enrolment into a failure.
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  await send(enrol('SMPH'));
  expect(inventory().error.error).toBe(false);
  expect(currentRoute().name).toBe('DiagnosticsViewModalStack');
});

test.each([
  ['Nothing', false],
  ['Hana’s Phone', true],
])('enrolling “%s” fails', async (nickName, isDuplicate) => {
  await send(enrol('SMPH', nickName));
  // No device was enrolled earlier in this test, so null shows that the failed one wasn't
  // recorded.
  expect(inventory()).toMatchObject({ error: { error: true }, enrolledDevice: { lastDeviceAdded: null } });
  expect(isDuplicateNickname(inventory().error)).toBe(isDuplicate);
});

test('an enrolled device is renamed; a failure is the form’s alone', async () => {
  await send(
    actions.ShowMobileDeviceDetailsForm(),
    actions.UpdateMobileDevice({ ...keyOf(phone()), nickName: 'Broken' }),
  );
  // The general error stays unset, unlike after a failed rename of a home device.
  expect(inventory()).toMatchObject({
    error: { error: false },
    deviceDetails: { mobileDeviceDetailsFormError: { error: true } },
  });
  // The form is still open after the failure, so this also shows that a success closes it.
  await send(actions.UpdateMobileDevice({ ...keyOf(phone()), nickName: 'Mine' }));
  expect(phone().nickName).toBe('Mine');
  expect(inventory().deviceDetails.showMobileDeviceDetailsForm).toBe(false);
});

test('an invited phone waits for its tests', async () => {
  await send(
    actions.SendInAppDiagnosticInvite({ inventoryId: phone().inventoryId, lineNumber: '2025550150' }),
  );
  // Two devices were enrolled at the start, so the invited phone, added at the end, has index 2.
  expect(inventory().enrolledDevice.mobileDevices[2]).toMatchObject({
    lineNumber: '2025550150',
    diagnosticStatus: 'PENDING',
  });
  // An invitation doesn't count as an enrolment, so nothing is recorded as last added.
  expect(inventory().enrolledDevice.lastDeviceAdded).toBeNull();
});
