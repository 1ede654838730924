/*
 * Turns the stored backup time and schedule into display texts. On iOS each text is also handed to
 * the SDK as a side effect, which is neither awaited nor able to fail the read.
 */
import { formatDate } from '@/backup/scheduleTexts';
import { formatDateAndTime, is24HourClock } from '@/backup/timeTexts';
import { localize } from '@/localization/localize';
import { BackupSdk } from '@/platform/backupSdk';
import { isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { BackupConfigPersistence } from '@/services/storage/backupConfigPersistence';

// An iPhone's SDK gets both texts, too: its widgets show them.

export const noSchedule = localize('LABEL')('No backup has been scheduled');
export const noBackup = localize('LABEL')('No backups have been run on this device');

/** An earlier app stored the time in words: those are shown as they are. */
function inWords(dateTime: string, is24Hour: boolean): string {
  const date = new Date(dateTime);
  // Both tests count. The pattern keeps out worded dates that Date might still parse, and the NaN
  // check keeps out impossible ones: "2024-13-01T00:00:00Z" fits the pattern but has no month 13,
  // so it is shown as stored.
  const isMoment = /^\d{4}-\d\d-\d\dT/.test(dateTime) && !Number.isNaN(date.getTime());
  return isMoment ? formatDateAndTime(date, is24Hour) : dateTime;
}

export async function retrieveLastBackup(dateTime: string | undefined): Promise<string> {
  const is24Hour = await is24HourClock();
  const text = dateTime ? inWords(dateTime, is24Hour) : noBackup;
  if (isIOS) BackupSdk.saveLastBackUpDate(text).catch(ignore);
  return text;
}

export async function fetchSchedule(): Promise<string> {
  // `NextBackUpStatusAndroid` compares its text with `noSchedule`, so the fallback has to be this
  // same constant.
  const text = await formatDate(await BackupConfigPersistence.getSchedule(), noSchedule);
  if (isIOS) BackupSdk.saveNextBackUpDate(text).catch(ignore);
  return text;
}
