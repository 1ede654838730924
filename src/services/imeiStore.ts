import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';

/** Keeps the IMEI or serial number that the user entered last, for a later step of the same flow. */
export const saveImei = (imei: string): Promise<void> => keyValueStore.setItem(storageKeys.imei, imei);

/** Empty after `clearImei`; null when none was ever saved, or it can't be read. */
export const getImei = (): Promise<string | null> =>
  keyValueStore.getItem(storageKeys.imei).catch(() => null);

export const clearImei = (): Promise<void> => saveImei('');
