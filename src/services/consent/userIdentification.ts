/*
 * Keeps one small record as JSON in the secure storage, under a single key: saving replaces the
 * earlier record.
 */
import { hasFields, isString, parseJson } from '../helpers/json';
import { SecureKeyValueStorage } from '../storage/secureKeyValueStorage';

/** Who has a repair tested: the region of the plan whose number the gateway accepted. */
export interface UserIdentification {
  countryCode: string;
}

const key = 'SERVICE_REPAIR_DIAGNOSTIC_USER_INFO_KEY';

export const saveUserIdentification = (identification: UserIdentification): Promise<void> =>
  SecureKeyValueStorage.setString(key, JSON.stringify(identification), 'default');

export async function getUserIdentification(): Promise<UserIdentification | undefined> {
  const stored = await SecureKeyValueStorage.getString(key, 'default');
  // The record is checked on reading: without a text as `countryCode` the answer is undefined, so
  // callers must cope with having no region.
  return parseJson(stored, hasFields({ countryCode: isString }), undefined);
}

export const deleteUserIdentification = (): Promise<void> =>
  SecureKeyValueStorage.removeObject(key, 'default');
