/*
 * Keeps the connected devices of each account and searches the models that can be added. The
 * resolvers for owned devices go through `homeOf`, which requires an account and returns that
 * account's own array, so a lookup by id stays within one home. They change this array in place,
 * and it lives in the context's state. Certain addresses, search terms, models and nicknames bring
 * about the `unavailable` refusal.
 */
import { requireAccount } from '../core/access.ts';
import type { Context, Resolvers } from '../core/context.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { type Model, models, refusedModel } from './connectedDeviceModels.ts';

interface OwnedDevice extends Model {
  id: number;
  bestName?: string | null;
  nickname?: string;
  deletable: boolean;
}

interface AddedDevice {
  deviceAttributes: Model;
  ownershipAttributes: { bestName?: string | null };
}

const hanasHome: [model: string, names?: Pick<OwnedDevice, 'bestName' | 'nickname'>][] = [
  ['Meshway AX6000'],
  ['Aurel Vista 55', { nickname: 'Living room TV' }],
  ['Borealis Tide 8'],
  ['Hearthly Dial', { nickname: 'Hallway' }],
  ['Hearthly Porch Cam'],
];

/** Ids of one length, since the app orders them as texts. */
const makeHomes = () => ({ lastId: 100_000, byAccount: new Map<string, OwnedDevice[]>() });

/**
 * Ids are counted across homes, from 100001 on, so two homes never share one. `device` is spread
 * first, so that an id in the incoming data can't replace the new one.
 */
function own(context: Context, device: Omit<OwnedDevice, 'id' | 'deletable'>): OwnedDevice {
  const homes = context.stateOf(makeHomes);
  homes.lastId += 1;
  return { ...device, id: homes.lastId, deletable: true };
}

function homeOf(context: Context): OwnedDevice[] {
  const { id, email } = requireAccount(context);
  if (email.startsWith('outage')) throw unavailable();
  const { byAccount } = context.stateOf(makeHomes);
  const seed = email === 'hana@example.com' ? hanasHome : [];
  // The home is filled at the first request and then kept. One that was emptied later isn't seeded
  // again, since `??` lets an empty array stand.
  const home =
    byAccount.get(id) ?? seed.map(([model, names]) => own(context, { ...models.get(model), ...names }));
  byAccount.set(id, home);
  return home;
}

/**
 * A device of another home gets the same refusal as one that doesn't exist.
 */
function find(home: OwnedDevice[], id: number): OwnedDevice {
  const device = home.find((owned) => owned.id === id);
  if (!device) throw badInput('There is no such device in this home.');
  return device;
}

const unavailable = () => refusal('unavailable', 'The devices are not available.');

export const connectedDevices: Resolvers = {
  Query: {
    ownedConnectedDevices: (_, __, context) => homeOf(context),
    connectedDevices(_, { searchTerm }, context) {
      requireAccount(context);
      const term = searchTerm.toLowerCase();
      if (term === 'outage') throw unavailable();
      return [...models]
        .filter(([name]) => name.toLowerCase().includes(term))
        .map(([name, model]) => ({ ...model, id: name, friendlyName: name }));
    },
  },
  Mutation: {
    addConnectedDevices(_, { input: { devices } }: { input: { devices: AddedDevice[] } }, context) {
      const home = homeOf(context);
      // Looks through the whole list before a device is made, so one refused model leaves the home
      // unchanged.
      if (devices.some(({ deviceAttributes }) => deviceAttributes.bestModel === refusedModel))
        throw unavailable();
      const added = devices.map((device) =>
        own(context, { ...device.deviceAttributes, ...device.ownershipAttributes }),
      );
      home.push(...added);
      return { ownedConnectedDevices: added };
    },
    changeOwnedDeviceNickname(_, { input: { nickname, ownedDeviceId } }, context) {
      // The lookup comes before the test nickname, so an unknown id is refused as such even with
      // `Broken`.
      const device = find(homeOf(context), ownedDeviceId);
      if (nickname === 'Broken') throw unavailable();
      device.nickname = nickname;
      return { ownedConnectedDevice: device };
    },
    removeOwnedDevices(_, { input: { ownedDeviceIds } }: { input: { ownedDeviceIds: number[] } }, context) {
      const home = homeOf(context);
      // All ids are looked up before the first removal, so one unknown or refused device leaves
      // the home as it was. The set keeps a device once if its id is repeated: otherwise the
      // second `indexOf` would give -1, and `splice` would remove the last device of the home.
      const devices = new Set(ownedDeviceIds.map((id) => find(home, id)));
      if ([...devices].some(({ nickname }) => nickname === 'Stubborn')) throw unavailable();
      for (const device of devices) home.splice(home.indexOf(device), 1);
      return { ownedDeviceIds };
    },
  },
};
