/*
 * Writes times, dates and weekdays for the backup screens, and finds out the locale and the clock
 * they depend on. The formatters take the 24-hour choice as a parameter, because asking for it is
 * asynchronous; callers fetch it first.
 */
import { localDate } from '@/localization/localDate';
import { localize } from '@/localization/localize';
import { BackupSdk } from '@/platform/backupSdk';
import { localeIdentifier, preferredLanguages, uses24HourClock } from '@/platform/deviceLocale';
import { isIOS } from '@/platform/operatingSystem';

/** Such as "en_US". */
export const getLocaleString = (): string => localeIdentifier || (preferredLanguages?.[0] ?? '');

export const is24HourClock = async (): Promise<boolean> =>
  isIOS ? BackupSdk.isDevice24HoursFormat() : uses24HourClock();

/**
 * Pads and cuts: 9 gives "09" and the year 2026 gives "26".
 */
const twoDigits = (number: number) => String(number % 100).padStart(2, '0');

/** "21:05" or "9:05 PM", in every language. */
export function formatTime(date: Date, is24Hour: boolean): string {
  const [hour, minutes] = [date.getHours(), twoDigits(date.getMinutes())];
  if (is24Hour) return `${twoDigits(hour)}:${minutes}`;
  // Midnight and noon both leave 0 and are written as 12: hour 0 is "12 AM", 12 is "12 PM" and 21
  // is "9 PM".
  return `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`;
}

/** "12/17/26 at 9:30 AM". */
export function formatDateAndTime(date: Date, is24Hour: boolean): string {
  // Months count from 0, hence the 1 added: 5 March 2026 becomes "03/05/26".
  const english = [date.getMonth() + 1, date.getDate(), date.getFullYear()].map(twoDigits).join('/');
  return localize('LABEL')('{{date}} at {{time}}', {
    date: localDate(date, {}, english),
    time: formatTime(date, is24Hour),
  });
}

/** In the phone's language. */
export const formatWeekday = (date: Date): string =>
  new Intl.DateTimeFormat(getLocaleString().split('_')[0] || 'en', { weekday: 'long' }).format(date);
