/*
 * Keeps inventories and their devices in memory, in the closure of `makeInventories`, so a second
 * call of it starts an empty store. A caller first reaches an inventory or a device through the
 * account that owns it, and then hands that same object to the method that changes it. The methods
 * give out the stored objects themselves and not copies, and some compare them by identity. Names
 * and types are checked before a device is added or changed, so a refused device leaves the list
 * as it was.
 */
import type { Account } from '../core/accounts.ts';
import { refusal } from '../core/refusals.ts';
import { type DeviceType, homeDeviceTypes, mobileDeviceTypes } from './deviceTypes.ts';
import { policyOf } from './policies.ts';
import { firstDevices } from './seed.ts';

export interface NewDevice {
  nickName: string;
  make?: string | null;
  model?: string | null;
  description?: string | null;
  deviceTypeId?: number | null;
  deviceTypeCode?: string | null;
  catalogSource?: string | null;
  carrier?: string | null;
  diagnosticStatus?: string | null;
  imei?: string | null;
  lineNumber?: string | null;
}

/**
 * The type drops the id and the code with which a device type is asked for; the `deviceType` that
 * was looked up takes their place. It stays undefined when neither was given, and `receipt` is
 * absent until one is kept.
 */
export interface Device extends Omit<NewDevice, 'deviceTypeId' | 'deviceTypeCode'> {
  id: number;
  inventoryId: number;
  deviceType?: DeviceType;
  receipt?: { extension: string; imageBase64: string };
  createdAt: string;
  updatedAt: string;
}

export interface Inventory {
  id: number;
  owner: string;
  dealerCode: string;
  policyCertificateNumber: string;
  appBrandingKey: string;
  types: DeviceType[];
  devices: Device[];
  createdAt: string;
  updatedAt: string;
}

const now = () => new Date().toISOString();
/**
 * Nicknames are compared without outer blanks and without case, so ` Work Laptop ` counts as the
 * same name as `work laptop`. A name of blanks alone becomes empty and is refused.
 */
const plain = (name: string) => name.trim().toLowerCase();

/** What belongs to somebody else is answered like what doesn't exist. */
const notFound = (what: string) => refusal('not_found', `There is no such ${what}.`);

/**
 * Throws unless the name is free within this inventory; other inventories may use it too.
 * `renamed` is skipped by identity, so a device can keep its own name in an update, but only if
 * the stored object itself is passed.
 */
function checkName({ devices }: Inventory, nickName: string, renamed?: Device): void {
  if (!plain(nickName)) throw refusal('bad_input', 'A device needs a nickname.');
  if (devices.some((other) => other !== renamed && plain(other.nickName) === plain(nickName))) {
    throw refusal('duplicate', 'Duplicate Item Name');
  }
}

/**
 * The id wins when both are given, and the code counts only without an id. Neither of them gives
 * undefined, which is allowed, while a value that the inventory's types lack is refused.
 */
function typeOf({ types }: Inventory, id?: number | null, code?: string | null): DeviceType | undefined {
  if (id == null && code == null) return undefined;
  const type = types.find((each) => (id == null ? each.code === code : each.id === id));
  if (!type) throw refusal('bad_input', 'The plan does not cover this type of device.');
  return type;
}

/** Each account's inventories, one a policy. Everything is reached through its owner. */
export function makeInventories() {
  const all: Inventory[] = [];
  // One counter numbers inventories and devices alike, so no two of them share an id. In a new
  // store, an inventory with four first devices gets 1001 and its devices 1002 to 1005.
  let lastId = 1000;
  const nextId = () => ++lastId;
  const ofOwner = ({ userName }: Account) => all.filter(({ owner }) => owner === userName);

  // The owner's inventories are filtered out first and the id is sought among them, so a foreign
  // id fails in the same way as an unknown one.
  function inventory(account: Account, id: number): Inventory {
    const found = ofOwner(account).find((each) => each.id === id);
    if (!found) throw notFound('inventory');
    return found;
  }

  // Without an `inventoryId` the search spans all inventories of the account. With one it stays
  // inside that inventory, so a device in another inventory of the same owner is not found. A
  // missing `id` equals no stored number and ends in the refusal.
  function device(account: Account, id?: number | null, inventoryId?: number | null): Device {
    const searched = inventoryId == null ? ofOwner(account) : [inventory(account, inventoryId)];
    const found = searched.flatMap(({ devices }) => devices).find((each) => each.id === id);
    if (!found) throw notFound('device');
    return found;
  }

  // The given fields are spread first, so that the id, the inventory and the times set below them
  // win over anything in the input. A null `catalogSource` becomes `USER`, just like a missing
  // one.
  function add(to: Inventory, { deviceTypeId, deviceTypeCode, ...fields }: NewDevice): Device {
    checkName(to, fields.nickName);
    const added = {
      ...fields,
      catalogSource: fields.catalogSource ?? 'USER',
      deviceType: typeOf(to, deviceTypeId, deviceTypeCode),
      id: nextId(),
      inventoryId: to.id,
      createdAt: now(),
      updatedAt: now(),
    };
    to.devices.push(added);
    return added;
  }

  return {
    ofOwner,
    inventory,
    device,
    add,

    createOrGet(account: Account, policyNumber: string, dealerCode: string, appBrandingKey: string) {
      // An account has one inventory for each policy number. A repeated call returns the first one
      // as it is, and the dealer code and branding key of the later call are ignored.
      const known = ofOwner(account).find((each) => each.policyCertificateNumber === policyNumber);
      if (known) return known;
      const policy = policyOf(policyNumber);
      if (!policy) throw notFound('policy');
      const isMobile = policy.policyType === 'MOBILE';
      const created: Inventory = {
        id: nextId(),
        owner: account.userName,
        dealerCode,
        policyCertificateNumber: policyNumber,
        appBrandingKey,
        types: isMobile ? mobileDeviceTypes : homeDeviceTypes,
        devices: [],
        createdAt: now(),
        updatedAt: now(),
      };
      all.push(created);
      // The first devices go through `add` as well, so they get ids and must pass the same checks
      // of name and type.
      for (const first of firstDevices(account.email, isMobile)) add(created, first);
      return created;
    },

    // Writes into the stored object, so `changed` must come from `device`. A key that is present
    // in `fields` overwrites the old value even with null, while an absent key leaves it. Without
    // a `deviceTypeId` the device keeps its type.
    update(account: Account, changed: Device, { deviceTypeId, ...fields }: NewDevice): Device {
      const holder = inventory(account, changed.inventoryId);
      checkName(holder, fields.nickName, changed);
      const deviceType = typeOf(holder, deviceTypeId) ?? changed.deviceType;
      return Object.assign(changed, fields, { deviceType, updatedAt: now() });
    },

    brandingKeyOf: ({ inventoryId }: Device): string =>
      all.find(({ id }) => id === inventoryId)?.appBrandingKey ?? 'other',

    remove(account: Account, removed: Device): Device {
      const holder = inventory(account, removed.inventoryId);
      // Puts a new array in place of the old one, so a list that was handed out earlier still
      // holds the removed device.
      holder.devices = holder.devices.filter((each) => each !== removed);
      return removed;
    },

    // A receipt is written once. To get another one, the device would have to be removed and added
    // again.
    keepReceipt(of: Device, receipt: NonNullable<Device['receipt']>): Device {
      if (of.receipt) throw refusal('duplicate', 'This device has its receipt already.');
      return Object.assign(of, { receipt, updatedAt: now() });
    },

    /** The phone with this number, which waits for its tests. Inviting it again adds nothing. */
    invite: (to: Inventory, lineNumber: string): Device =>
      to.devices.find((each) => each.lineNumber === lineNumber && each.diagnosticStatus === 'PENDING') ??
      add(to, {
        nickName: `Phone ${lineNumber}`,
        lineNumber,
        imei: `invited-${lineNumber}`,
        deviceTypeCode: 'SMPH',
        diagnosticStatus: 'PENDING',
      }),
  };
}
