import { RNSecureKeyValueStorage } from '@/platform/secureKeyValueStorage';
import { type InTurn, makeQueue } from '../helpers/queue';

export type SecureLocation = 'default' | 'shared';

const queues = new Map<string, InTurn>();

/** Phones may finish overlapping work in any order, so work on one entry is done in the order of the calls. */
function inTurn<Result>(key: string, location: SecureLocation, work: () => Promise<Result>): Promise<Result> {
  const entry = `${location}/${key}`;
  const ofEntry = queues.get(entry) ?? makeQueue();
  queues.set(entry, ofEntry);
  return ofEntry(work);
}

const writes = new Map<string, number>();

function change(key: string, location: SecureLocation, work: () => Promise<void>): Promise<void> {
  const entry = `${location}/${key}`;
  writes.set(entry, (writes.get(entry) ?? 0) + 1);
  return inTurn(key, location, work);
}

/** Texts that nobody else may read: tokens and what a user typed about themselves. */
export const SecureKeyValueStorage = {
  setString: (key: string, value: string, location: SecureLocation) =>
    change(key, location, () => RNSecureKeyValueStorage.setString(key, value, location)),
  getString: (key: string, location: SecureLocation) =>
    inTurn(key, location, () => RNSecureKeyValueStorage.getString(key, location)),
  removeObject: (key: string, location: SecureLocation) =>
    change(key, location, () => RNSecureKeyValueStorage.removeObject(key, location)),
  /** How often the entry was written or removed since the start. Rises at the call, before the work is done. */
  countWrites: (key: string, location: SecureLocation) => writes.get(`${location}/${key}`) ?? 0,
};
