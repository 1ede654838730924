/*
 * Keeps the last scan record and three "ignored" flags in the phone's storage, each under its own
 * key and written as JSON. The record is checked by `isScanRecord` on its way in from storage, so
 * callers get a record of the known shape or null.
 */
import { type StorageKey, storageKeys } from '@/config/storageKeys';
import { getFlag, getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import { isScanRecord, type ScanRecord } from './scanRecord';

const { ANTI_VIRUS_SCAN_RESULT, APP_SHIELD_IGNORED, FILE_SHIELD_IGNORED, WEB_SHIELD_IGNORED } = storageKeys;

/**
 * Binds the key once but reads the storage anew on each call, so no flag is cached here.
 */
const reader = (key: string) => () => getFlag(key);
const writer = (key: StorageKey) => (isIgnored: boolean) => storeValue(key, JSON.stringify(isIgnored));

/** What the antivirus stores. A failure of the storage is the caller's. */
export const AntiVirusPersistence = {
  getScanResult: (): Promise<ScanRecord | null> => getJson(ANTI_VIRUS_SCAN_RESULT, isScanRecord, null),
  /** Only for `findings`, which keeps the record's writers in turn. */
  setScanResult: (record: ScanRecord) => storeValue(ANTI_VIRUS_SCAN_RESULT, JSON.stringify(record)),
  isAppShieldIgnored: reader(APP_SHIELD_IGNORED),
  isFileShieldIgnored: reader(FILE_SHIELD_IGNORED),
  isWebShieldIgnored: reader(WEB_SHIELD_IGNORED),
  setAppShieldIgnored: writer(APP_SHIELD_IGNORED),
  setFileShieldIgnored: writer(FILE_SHIELD_IGNORED),
  setWebShieldIgnored: writer(WEB_SHIELD_IGNORED),
};
