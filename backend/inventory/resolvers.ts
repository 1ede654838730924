/*
 * Connects the GraphQL fields of the inventory with the store. A resolver first calls `open`,
 * which settles who is asking, and then finds the inventory or device through that owner. Only
 * afterwards do the special nicknames take effect, so they can't hide a refusal for something
 * foreign. Null is the answer of an operation that came to nothing without an error.
 */
import type { Context, Resolvers } from '../core/context.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { type Device, type Inventory, makeInventories } from './inventories.ts';
import { requireOwner } from './owner.ts';

/**
 * Counted in decoded bytes, not in characters of Base64. A file of exactly this size is refused
 * already.
 */
const largestReceipt = 6_000_000;

/** Test values: nicknames, for which the `README.md` tells what happens. */
const names = { unanswered: 'Nothing', failing: 'Broken', unchangeable: 'Stubborn', lostReceipt: 'Faded' };

/**
 * `Broken` throws and `Nothing` gives false; any other name gives true. The match is exact, so
 * `broken` is saved like a normal name. Callers ask before they write, so neither special name is
 * ever stored this way.
 */
function isAnswered(nickName: string): boolean {
  if (nickName === names.failing) throw refusal('unknown', 'The device could not be saved.');
  return nickName !== names.unanswered;
}

function checkReceipt(image: string, extension: string): void {
  // The alphabet is checked by hand because Node's Base64 decoder skips foreign characters instead
  // of failing on them.
  if (!image || /[^A-Za-z0-9+/=]/.test(image)) throw badInput('The file must come in Base64.');
  if (Buffer.byteLength(image, 'base64') >= largestReceipt) throw badInput('The file is too large.');
  // Allows 1 to 16 letters, digits, underscores, plus signs or hyphens: `svg+xml` passes, while
  // `.png` fails because of its dot.
  if (!/^[\w+-]{1,16}$/.test(extension)) throw badInput('This is no extension of a file.');
}

/**
 * The owner comes first in the literal and is evaluated first, so a request without a valid token
 * throws before the store is asked for.
 */
function open(context: Context) {
  return { owner: requireOwner(context), inventories: context.stateOf(makeInventories) };
}

/**
 * Opens the context even when no id is given, so a request without a token is refused rather than
 * answered with an empty list.
 */
function inventoryOf(context: Context, id?: number | null): Inventory | undefined {
  const { owner, inventories } = open(context);
  return id == null ? undefined : inventories.inventory(owner, id);
}

export const resolvers: Resolvers = {
  Query: {
    deviceTypes: (_, { input }, context) => inventoryOf(context, input.inventoryId)?.types ?? [],
    devices: (_, { input }, context) => inventoryOf(context, input.inventoryId)?.devices ?? [],
    deviceReceipt(_, { input }, context) {
      const { owner, inventories } = open(context);
      const { nickName, receipt } = inventories.device(owner, input.id, input.inventoryId);
      // A device named `Faded` answers null although its `hasReceipt` can be true, which lets a
      // client meet a receipt that has gone missing.
      return nickName === names.lostReceipt ? null : receipt;
    },
  },
  Mutation: {
    createOrGetInventory(_, { input: { policyCertificateNumber, dealerCode, program } }, context) {
      const { owner, inventories } = open(context);
      // Such an account gets null and no inventory is created for it.
      if (owner.email.startsWith('blank')) return null;
      return inventories.createOrGet(owner, policyCertificateNumber, dealerCode, program.appBrandingKey);
    },
    createDevice(_, { input: { inventoryId, ...device } }, context) {
      const { owner, inventories } = open(context);
      const inventory = inventories.inventory(owner, inventoryId);
      return isAnswered(device.nickName) ? inventories.add(inventory, device) : null;
    },
    updateDevice(_, { input: { id, inventoryId, ...changes } }, context) {
      const { owner, inventories } = open(context);
      const device = inventories.device(owner, id, inventoryId);
      // The new nickname decides here, whereas deleting and uploading look at the stored one. So a
      // device can be renamed to `Stubborn`, and from then on its deletion gives null.
      return isAnswered(changes.nickName) ? inventories.update(owner, device, changes) : null;
    },
    deleteDevice(_, { input }, context) {
      const { owner, inventories } = open(context);
      const device = inventories.device(owner, input.id, input.inventoryId);
      return device.nickName === names.unchangeable ? null : inventories.remove(owner, device);
    },
    uploadDeviceReceipt(_, { input: { id, image, extension } }, context) {
      const { owner, inventories } = open(context);
      const device = inventories.device(owner, id);
      // Runs before the test for `Stubborn`, so a bad file is refused for that device too.
      checkReceipt(image, extension);
      if (device.nickName === names.unchangeable) return null;
      return inventories.keepReceipt(device, { extension, imageBase64: image });
    },
    sendInAppDiagnosticInvite(_, { input: { inventoryId, lineNumber } }, context) {
      const { owner, inventories } = open(context);
      return inventories.invite(inventories.inventory(owner, inventoryId), lineNumber);
    },
  },
  Inventory: {
    program: ({ appBrandingKey, dealerCode }: Inventory) => ({
      code: dealerCode,
      appBrandingKey,
      whiteLabeledAppKey: appBrandingKey,
      policyProvider: appBrandingKey === 'tarsko_fendric' ? 'TARSKO' : 'YORVANE',
    }),
  },
  Device: {
    // Undefined for a device that was added without a type.
    deviceTypeId: ({ deviceType }: Device) => deviceType?.id,
    hasReceipt: ({ receipt }: Device) => receipt !== undefined,
  },
};
