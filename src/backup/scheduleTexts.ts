/*
 * Puts a backup schedule into words, either as a short description or as the next time it is due.
 * For the latter, `formatDate` lets `nextOccurrence` find the moment and decide whether it is
 * near, then picks between a full date, "Today", "Tomorrow" and a weekday. The current time is
 * read once, so both steps count from the same moment.
 */
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { set } from 'date-fns/set';
import { type BackupSchedule, ScheduleType } from '@/config/backupSchedule';
import { formattingTag } from '@/localization/localDate';
import { localize } from '@/localization/localize';
import type { BackupPersistence } from '@/services/storage/backupConfigPersistence';
import { weekdayOf } from './settings/schedule';
import { formatDateAndTime, formatTime, formatWeekday, is24HourClock } from './timeTexts';

const title = localize('TITLE');
const label = localize('LABEL');

const titles: Record<string, string> = {
  Daily: title('Daily'),
  Weekly: title('Weekly'),
  Monthly: title('Monthly'),
  Never: title('Never'),
};

/**
 * Gives undefined for a type that isn't in `titles`.
 */
export const getScheduleType = (type: string): string | undefined => titles[type];

/** "Daily at 2:45 am", in English whatever the phone's clock; of the other types only the name. */
export async function getAutoBackupScheduleDescription(
  persistence: BackupPersistence,
): Promise<string | null> {
  const schedule = await persistence.getSchedule();
  if (!schedule) return null;
  const { type, time } = schedule;
  if (type !== ScheduleType.Daily) return getScheduleType(type) ?? null;
  const is24Hour = !formattingTag.startsWith('en') && (await is24HourClock());
  // Only the hour and minutes matter; the date is a filler.
  const clock = formatTime(new Date(2000, 0, 1, time.hour, time.minutes), is24Hour).toLowerCase();
  return label('Daily at {{time}}', { time: clock });
}

/** In English, for analytics. */
export const getAutoBackupScheduleFrequency = async (persistence: BackupPersistence) =>
  (await persistence.getSchedule())?.type ?? null;

/** The next time of a schedule, and whether it is near enough to be told by its day's name. */
function nextOccurrence(
  { type, time }: BackupSchedule,
  now: Date,
): { at: Date; isNear: boolean } | undefined {
  // The seconds stay those of `now`, so at 22:00:30 a schedule for 22:00 equals `now` and counts
  // as passed.
  const today = set(now, { hours: time.hour, minutes: time.minutes });
  switch (type) {
    case ScheduleType.Daily:
      return { at: now >= today ? addDays(today, 1) : today, isNear: true };
    case ScheduleType.Weekly: {
      // Days until the weekday, with Sunday as 0. From Tuesday (2) to Sunday (0) it is (0 - 2 + 7)
      // % 7 = 5; the 7 keeps the result from going negative. The same weekday gives 0, which
      // becomes 7 once today's time has passed.
      const days = (weekdayOf(time.day) - now.getDay() + 7) % 7 || (now >= today ? 7 : 0);
      return { at: addDays(today, days), isNear: days <= 1 };
    }
    case ScheduleType.Monthly: {
      // Nearness is counted in full days of 24 hours: from the 15th at 22:00 to the 18th at 7:00
      // it is 2, so that date is still told by its weekday.
      const at = set(today, { date: time.date });
      return now >= at
        ? { at: addMonths(at, 1), isNear: false }
        : { at, isNear: differenceInDays(at, now) <= 2 };
    }
    default:
      return undefined;
  }
}

/** The schedule's next time in words. Rejects without a schedule: callers then keep the text that they show. */
export async function formatDate(schedule: BackupSchedule | null, neverText: string): Promise<string> {
  if (!schedule) throw new Error('There is no backup schedule');
  const is24Hour = await is24HourClock();
  const now = new Date();
  const next = nextOccurrence(schedule, now);
  // `Never` gets the caller's text, a type that isn't known an empty one.
  if (!next) return schedule.type === ScheduleType.Never ? neverText : '';
  if (!next.isNear) return formatDateAndTime(next.at, is24Hour);
  const values = { weekday: formatWeekday(next.at), time: formatTime(next.at, is24Hour) };
  // The calendar days pick the text: 0 is today, 1 is tomorrow, and more finds no entry and falls
  // back to the weekday. Five past midnight is "Tomorrow" even when it is only two hours away.
  return (
    [label('Today at {{time}}', values), label('Tomorrow at {{time}}', values)][
      differenceInCalendarDays(next.at, now)
    ] ?? label('{{weekday}} at {{time}}', values)
  );
}
