import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue } from './storage/storedValues';

/** Keeps the IMEI or serial number that the user entered last, for a later step of the same flow. */
export const saveImei = (imei: string): Promise<void> => storeValue(storageKeys.imei, imei);

/** Empty after `clearImei`; null when none was ever saved, or it can't be read. */
export const getImei = (): Promise<string | null> => getValue(storageKeys.imei).catch(() => null);

export const clearImei = (): Promise<void> => saveImei('');
