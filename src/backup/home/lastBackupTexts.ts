import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { parseISO } from 'date-fns/parseISO';
import { localize } from '@/localization/localize';
import type { LastBackupState } from '@/services/storage/backupConfigPersistence';
import { formatDateAndTime, formatTime, formatWeekday, getLocaleString } from '../timeTexts';

const label = localize('LABEL');

/** The wordings of a time, by the day on which it lies. */
function getCalendarFormat(date: Date, time: string) {
  const values = { weekday: formatWeekday(date), time };
  const shortDate = new Intl.DateTimeFormat(getLocaleString().replace(/_/g, '-') || 'en').format(date);
  return {
    sameDay: label('Today at {{time}}', values),
    lastDay: label('Yesterday at {{time}}', values),
    lastWeek: label('last {{weekday}} at {{time}}', values),
    nextDay: label('Tomorrow at {{time}}', values),
    nextWeek: label('{{weekday}} at {{time}}', values),
    other: `${shortDate} ${time}`,
  };
}

/** A day to come is what a clock that was set back makes of a backup. */
function kindOfDay(days: number): keyof ReturnType<typeof getCalendarFormat> {
  if (Math.abs(days) > 6) return 'other';
  return (['lastDay', 'sameDay', 'nextDay'] as const)[days + 1] ?? (days < 0 ? 'lastWeek' : 'nextWeek');
}

/** The text that an earlier app may have left in place of a date-time is shown as it is. */
export function formatLastBackupDate(dateTime: string, is24Hour: boolean): string {
  const [date, now] = [parseISO(dateTime), new Date()];
  if (Number.isNaN(date.getTime())) return dateTime;
  if (differenceInDays(now, date) > 1) return formatDateAndTime(date, is24Hour);
  return getCalendarFormat(date, formatTime(date, is24Hour))[kindOfDay(differenceInCalendarDays(date, now))];
}

export const getPartialStatus = (last: LastBackupState | null | undefined): string =>
  last?.isPartialBackup ? ` (${label('partial')})` : '';
