/*
 * Hands out links under which a device's diagnostic tests can be opened, and resolves a link's
 * code back to its device. A request must come from an install, carry a valid user token and name
 * a policy of that user before any link is made. Phones are invited by message, while tablets and
 * watches get a page address directly. Both ways store the device in one map, which the
 * diagnostics page reads.
 */
import { randomBytes } from 'node:crypto';
import { ownerOfToken, requireInstall } from '../core/access.ts';
import type { Account } from '../core/accounts.ts';
import type { Context, Resolvers } from '../core/context.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { endingOf } from '../core/testValues.ts';
import { type Device, type Inventory, makeInventories } from '../inventory/inventories.ts';

interface LinkInput {
  certificateNumber?: string | null;
  deviceIdFromInventory: number;
  deviceIdentityNumber: string;
  deviceType: string;
  oktaAccessToken: string;
  phoneNumber?: string | null;
  sendInvitationSms?: boolean | null;
}

/**
 * The set holds the device objects themselves, so refusals are remembered per object, not per
 * IMEI.
 */
const makeLinks = () => ({ devices: new Map<string, Device>(), refusedOnce: new Set<Device>() });

/** Whoever holds a link's code may test that one device. */
export const deviceOfLink = (context: Context, code: string): Device | undefined =>
  context.stateOf(makeLinks).devices.get(code);

/** Not "unauthorized": by that the app would take its install's token for the bad one. */
function ownerOf(context: Context, token: string): Account {
  try {
    return ownerOfToken(context, token);
  } catch {
    throw refusal('invalid_user_token', 'The user’s access token is expired or not valid.');
  }
}

function invite(context: Context, inventory: Inventory, phoneNumber: string): string | null {
  // Punctuation and spaces go first, so the length check and the endings see digits only.
  const digits = phoneNumber.replace(/\D/g, '');
  if (digits.length < 10) throw badInput('No message can be sent to this number.');
  if (endingOf(digits) === '0177') return null;
  if (endingOf(digits) === '0178') throw refusal('unknown', 'The messaging service doesn’t answer.');
  // Drops a leading 1 only if exactly ten digits follow. An eleven-digit number loses its country
  // code, and a ten-digit one that starts with 1 stays whole.
  const lineNumber = digits.replace(/^1(?=\d{10}$)/, '');
  const phone = context.stateOf(makeInventories).invite(inventory, lineNumber);
  // No message leaves this machine, so its link is a known one, like the one-time code.
  context.stateOf(makeLinks).devices.set(`sms-${lineNumber}`, phone);
  // This fixed word stands where the other kinds of device get an address.
  return 'sent_by_sms';
}

function linkFor(context: Context, device: Device): string | null {
  const { devices, refusedOnce } = context.stateOf(makeLinks);
  // Only the first request for such a device gets null; the next one goes on to a real link.
  if (device.imei === 'NOLINK' && !refusedOnce.has(device)) {
    refusedOnce.add(device);
    return null;
  }
  // Short, since every character makes the QR code finer.
  const code = randomBytes(12).toString('base64url');
  devices.set(code, device);
  return context.page(`test/${code}`);
}

function diagnosticsUrlFor(context: Context, input: LinkInput): string | null {
  // The token is checked first, so a bad one is reported as such and not as a missing policy.
  const owner = ownerOf(context, input.oktaAccessToken);
  const inventories = context.stateOf(makeInventories);
  if (!inventories.ofOwner(owner).some((each) => each.policyCertificateNumber === input.certificateNumber)) {
    throw refusal('not_found', 'There is no such policy.');
  }
  // The number is used in two ways: for phones and watches it picks an inventory, for tablets a
  // device.
  const id = input.deviceIdFromInventory;
  if (input.deviceType === 'PHONE' && input.sendInvitationSms) {
    return invite(context, inventories.inventory(owner, id), input.phoneNumber ?? '');
  }
  if (input.deviceType === 'TABLET') return linkFor(context, inventories.device(owner, id));
  // A phone for which no message was asked ends up here too.
  if (input.deviceType !== 'SMARTWATCH') throw badInput('There is no test for this kind of device.');
  // With several watches of the same number in the inventory, the last one is taken.
  const watch = inventories
    .inventory(owner, id)
    .devices.findLast(
      ({ imei, deviceType }) => deviceType?.code === 'SMAR' && imei === input.deviceIdentityNumber,
    );
  if (!watch) throw refusal('not_found', 'There is no such device.');
  return linkFor(context, watch);
}

export const webDiagnostics: Resolvers = {
  Mutation: {
    createWebDiagnosticsUrl(_, { input }: { input: LinkInput }, context) {
      requireInstall(context);
      return { diagnosticsUrl: diagnosticsUrlFor(context, input) };
    },
  },
};
