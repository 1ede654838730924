import { ignore } from '@/services/helpers/ignore';
import type { InventoryDevice, InventoryUserData } from '../records';
import {
  type CreateDeviceInput,
  createDevice,
  deleteDevice,
  getAllDevices,
  uploadDeviceReceipt,
} from './operations';

// The answer may be lost after the server has stored or removed something, and it refuses the same a second time. So after a
// failure the list of devices has the last word.

async function findStored(
  inventoryId: number | undefined,
  userData: InventoryUserData,
  isStored: (device: InventoryDevice) => boolean,
): Promise<InventoryDevice | undefined> {
  const devices = await getAllDevices({ inventoryId }, userData).catch(ignore);
  return devices?.find(isStored);
}

/** `known` are the devices of that inventory before: one of them is never taken for the new one. */
export async function storeDevice(
  input: CreateDeviceInput,
  known: readonly InventoryDevice[],
  userData: InventoryUserData,
): Promise<InventoryDevice> {
  try {
    const device = await createDevice(input, userData);
    if (!device) throw new Error('It was not possible to add the device');
    return device;
  } catch (failure) {
    const stored = await findStored(
      input.inventoryId,
      userData,
      ({ id, nickName, model, imei }) =>
        nickName === input.nickName &&
        (!input.model || model === input.model) &&
        (!input.imei || imei === input.imei) &&
        !known.some((device) => device.id === id),
    );
    if (!stored) throw failure;
    return stored;
  }
}

type Receipt = Parameters<typeof uploadDeviceReceipt>[0];

export async function storeReceipt(receipt: Receipt, userData: InventoryUserData): Promise<InventoryDevice> {
  try {
    const device = await uploadDeviceReceipt(receipt, userData);
    if (!device) throw new Error('Unable to upload the device receipt');
    return device;
  } catch (failure) {
    const stored = await findStored(
      userData.inventoryId,
      userData,
      ({ id, hasReceipt }) => id === receipt.id && hasReceipt,
    );
    if (!stored) throw failure;
    return stored;
  }
}

/** Resolves with the id of the removed device. */
export async function removeDevice(
  { id, inventoryId }: { id: number; inventoryId?: number },
  userData: InventoryUserData,
): Promise<number | null> {
  try {
    return await deleteDevice({ id, inventoryId }, userData);
  } catch (failure) {
    const holder = { inventoryId: inventoryId ?? userData.inventoryId };
    const devices = await getAllDevices(holder, userData).catch(ignore);
    if (!devices || devices.some((device) => device.id === id)) throw failure;
    return id;
  }
}
