import { type BackupSchedule, ScheduleType } from '@/config/backupSchedule';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { RNSecureRandomNumber } from '@/platform/secureRandom';

export const allScheduleTypes = Object.values(ScheduleType);

const Day = {
  Sunday: 'Sunday',
  Monday: 'Monday',
  Tuesday: 'Tuesday',
  Wednesday: 'Wednesday',
  Thursday: 'Thursday',
  Friday: 'Friday',
  Saturday: 'Saturday',
} as const;

const label = localize('LABEL');

export const allDays = [
  label('Sunday'),
  label('Monday'),
  label('Tuesday'),
  label('Wednesday'),
  label('Thursday'),
  label('Friday'),
  label('Saturday'),
];

/** The days that every month has. */
export const allDate = Array.from({ length: 28 }, (_, index) => String(index + 1));

const languages = ['en', 'de', 'es', 'fr', 'it', 'ja', 'pt', 'zh'];

/** The position of a stored weekday in `allDays`, whichever language it was chosen in. An unknown one is Sunday. */
export function weekdayOf(day: string): number {
  if (allDays.includes(day)) return allDays.indexOf(day);
  const formats = languages.map((language) => new Intl.DateTimeFormat(language, { weekday: 'long' }));
  const isNamed = (date: Date) =>
    formats.some((format) => format.format(date).toLowerCase() === day.toLowerCase());
  // The year 2023 began on a Sunday.
  return Math.max(
    0,
    allDays.findIndex((_, index) => isNamed(new Date(2023, 0, 1 + index, 12))),
  );
}

export const defaultSchedule: BackupSchedule = {
  type: ScheduleType.Never,
  time: { hour: 21, minutes: 0, day: Day.Sunday, date: 1 },
};

const defaultScheduleAndroid = (hour: number, quarter: number): BackupSchedule => ({
  type: ScheduleType.Daily,
  time: { ...defaultSchedule.time, hour, minutes: quarter * 15 },
});

/** The `action` of a reminder, and of the backup home: start a backup now. */
export const BackupNotificationAction = 'start-backup';
export const BackupNotificationType = 'home';
export const RestoreNotificationAction = 'progress';

const generateRandomNumberInRange = async (low: number, high: number): Promise<number | undefined> =>
  isAndroid ? RNSecureRandomNumber.generateRandomValueInRange(low, high).catch(logged) : undefined;

function logged(error: unknown): undefined {
  console.error(error);
  return undefined;
}

/** A time in the small hours, so that not all phones back up at once. `mins` counts quarters of an hour. */
const fetchRandomHrMins = async () => ({
  hrs: await generateRandomNumberInRange(1, 4),
  mins: await generateRandomNumberInRange(0, 3),
});

/** What a user starts with. Nothing when Android's random time can't be drawn. */
export async function drawFirstSchedule(): Promise<BackupSchedule | undefined> {
  if (!isAndroid) return defaultSchedule;
  const { hrs, mins } = await fetchRandomHrMins();
  return hrs === undefined || mins === undefined ? undefined : defaultScheduleAndroid(hrs, mins);
}
