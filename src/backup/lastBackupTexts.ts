import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { parseISO } from 'date-fns/parseISO';
import { localize } from '@/localization/localize';
import type { LastBackupState } from '@/services/storage/backupConfigPersistence';
import { formatDateAndTime, formatTime, formatWeekday, getLocaleString } from './timeTexts';

const label = localize('LABEL');

/** A day to come is what a clock that was set back makes of a backup. */
function nameOfDay(date: Date, now: Date): string {
  const days = differenceInCalendarDays(date, now);
  const near = [label('Yesterday at'), label('Today at'), label('Tomorrow at')][days + 1];
  if (near) return near;
  if (Math.abs(days) > 6)
    return new Intl.DateTimeFormat(getLocaleString().replace(/_/g, '-') || 'en').format(date);
  const weekday = `${formatWeekday(date)} ${label('at')}`;
  return days < 0 ? `${label('last')} ${weekday}` : weekday;
}

/** The text that an earlier app may have left in place of a date-time is shown as it is. */
export function formatLastBackupDate(dateTime: string, is24Hour: boolean): string {
  const [date, now] = [parseISO(dateTime), new Date()];
  if (Number.isNaN(date.getTime())) return dateTime;
  if (differenceInDays(now, date) > 1) return formatDateAndTime(date, is24Hour);
  return `${nameOfDay(date, now)} ${formatTime(date, is24Hour)}`;
}

export const getPartialStatus = (last: LastBackupState | null | undefined): string =>
  last?.isPartialBackup ? ` (${label('partial')})` : '';
