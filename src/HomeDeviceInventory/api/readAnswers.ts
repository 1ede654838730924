/*
 * Converts what the inventory server sends, where nearly any field may be null, into records the
 * app can use. Optional values get defaults, while an entry without an id becomes null. The list
 * readers build on the single ones and leave such entries out, so one bad entry doesn't spoil the
 * rest.
 */
import { withDefaults } from '@/services/helpers/withDefaults';
import { makeAndModel } from '@/ui/text/makeAndModel';
import type { DeviceReceipt, InventoryDevice, InventoryDeviceType, InventoryRecord } from '../records';
import type {
  createOrGetInventoryMutation,
  deviceFragment,
  deviceReceiptQuery,
  deviceTypesCoveredQuery,
} from './generated';

type SentDeviceType = NonNullable<deviceTypesCoveredQuery['deviceTypes']>[number];

const notCovered = {
  hasAccidentalDamage: false,
  hasMechanicalDamage: false,
  hasLoss: false,
  hasTheft: false,
};

/** Without its id, nothing belongs to a type. */
function deviceTypeOf(sent: Omit<SentDeviceType, 'name'> & { name?: string | null }) {
  const { id, code, name, coverages } = sent;
  return id === null
    ? null
    : {
        id,
        code: code ?? '',
        name: name ?? '',
        coverages: withDefaults(coverages ?? notCovered, notCovered),
      };
}

/** Without its id, a device can't be opened, changed or removed. */
export function deviceOf(sent: deviceFragment): InventoryDevice | null {
  const { id, deviceType } = sent;
  if (id === null) return null;
  // Offered as the default nickname. An empty make and model falls through to the description, and
  // a missing description to an empty string.
  const nickName = makeAndModel(sent) || (sent.description ?? '');
  return {
    ...withDefaults(sent, {
      nickName,
      catalogSource: 'USER',
      hasReceipt: false,
      createdAt: '',
      updatedAt: '',
    }),
    id,
    deviceType: deviceType && deviceTypeOf(deviceType),
  };
}

/**
 * `flatMap` flattens the `[]` that stands for a null: two devices, one without an id, give a list
 * of one.
 */
export const devicesOf = (sent: deviceFragment[]): InventoryDevice[] =>
  sent.flatMap((device) => deviceOf(device) ?? []);

export const deviceTypesOf = (sent: SentDeviceType[]): InventoryDeviceType[] =>
  sent.flatMap((type) => deviceTypeOf(type) ?? []);

/**
 * Repeating `id` after the spread gives the record the non-null type that the check has just
 * established.
 */
export const inventoryOf = (
  sent: NonNullable<createOrGetInventoryMutation['createOrGetInventory']>,
): InventoryRecord | null => (sent.id === null ? null : { ...sent, id: sent.id });

/** Most receipts are photos, and those show whatever kind of picture they are said to be. */
export const receiptOf = (sent: NonNullable<deviceReceiptQuery['deviceReceipt']>): DeviceReceipt =>
  withDefaults(sent, { extension: 'jpg', imageBase64: '' });
