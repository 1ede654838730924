import type { BackupSchedule } from '@/config/backupSchedule';
import { storageKeys as keys, type StorageKey } from '@/config/storageKeys';
import { type Guard, hasFields, isBoolean, isNumber, isString, parseJson } from '../helpers/json';
import { getFlag, getJson } from './storedJson';
import { getValue, storeValue } from './storedValues';

export interface LastBackupState {
  /** When the run ended, as an ISO date-time; an earlier app may have left any text. */
  dateTime: string;
  /** It was cancelled, or it failed. */
  isPartialBackup: boolean;
}

const isSchedule = hasFields({
  type: isString,
  time: hasFields({ hour: isNumber, minutes: isNumber, day: isString, date: isNumber }),
}) as Guard<BackupSchedule>;

const isLastBackup = hasFields({ dateTime: isString, isPartialBackup: isBoolean });

const readFlag = (key: string) => (): Promise<boolean> => getFlag(key);

const write =
  <Value>(key: StorageKey) =>
  (value: Value): Promise<void> =>
    storeValue(key, value === null ? null : JSON.stringify(value));

async function getLastBackupState(): Promise<LastBackupState | null> {
  const text = await getValue(keys.lastBackup);
  if (!text) return null;
  // An earlier app stored the time alone.
  return parseJson(text, isLastBackup, { dateTime: parseJson(text, isString, text), isPartialBackup: false });
}

/** The app's own settings of the backup. Categories, "Wi-Fi only" and background photos are kept by its SDK. */
export const BackupConfigPersistence = {
  isBackupSetupComplete: readFlag(keys.BACK_UP_SETUP_COMPLETE),
  setBackupSetupComplete: write<boolean>(keys.BACK_UP_SETUP_COMPLETE),
  getSchedule: (): Promise<BackupSchedule | null> => getJson(keys.BACK_UP_SCHEDULE, isSchedule, null),
  setSchedule: write<BackupSchedule | null>(keys.BACK_UP_SCHEDULE),
  isBackupInChargingOnly: readFlag(keys.backupChargingOnly),
  setBackupOnChargingOnly: write<boolean>(keys.backupChargingOnly),
  getLastBackupState,
  setLastBackupState: write<{ dateTime: Date | string; isPartialBackup: boolean }>(keys.lastBackup),
  shouldEnableAutoBackupTipsOnNextLaunch: readFlag(keys.autoBackupTipsOnNextLaunch),
  setEnableAutoBackupTipsOnNextLaunch: write<boolean>(keys.autoBackupTipsOnNextLaunch),
  shouldShowAutoBackupTips: readFlag(keys.autoBackupTips),
  setShowAutoBackupTips: write<boolean>(keys.autoBackupTips),
};

export type BackupPersistence = typeof BackupConfigPersistence;

export const usePersistence = (): BackupPersistence => BackupConfigPersistence;
