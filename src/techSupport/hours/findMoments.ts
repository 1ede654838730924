import { TZDate } from '@date-fns/tz';
import { localization } from '@/localization/deviceLocalization';
import type { HoursConfiguration, TimeOfDay } from './availabilityService';

export interface OpenHours {
  open: TZDate;
  close: TZDate;
}

/** Monday to Sunday, in the device's time zone; null for a day without hours. */
export type LiveSupportHours = (OpenHours | null)[];

const mondayToSunday = [1, 2, 3, 4, 5, 6, 0];

/** Older phones know India's zone by its former name only. */
function knownZone(timeZone: string): string {
  try {
    new Intl.DateTimeFormat('en-us', { timeZone });
    return timeZone;
  } catch {
    return timeZone === 'Asia/Kolkata' ? 'Asia/Calcutta' : timeZone;
  }
}

/** This week's moments of the service's ranges. Throws when a zone or a time can't be read. */
export function findMoments(
  { timeZone, ranges }: HoursConfiguration,
  deviceZone = localization.timeZone,
): LiveSupportHours {
  const zone = knownZone(deviceZone);
  const today = TZDate.tz(timeZone);
  const sunday = today.getDate() - today.getDay();

  function momentOf(day: number, { hour, minute, second }: TimeOfDay): TZDate {
    const atService = new TZDate(
      today.getFullYear(),
      today.getMonth(),
      sunday + day,
      hour,
      minute,
      second,
      timeZone,
    );
    const moment = atService.withTimeZone(zone);
    if (Number.isNaN(moment.getTime())) throw new RangeError('The opening hours name no moment');
    return moment;
  }

  return mondayToSunday.map((day) => {
    const range = ranges.find(({ startDay }) => startDay === day);
    if (!range) return null;
    const endDay = range.endDay < day ? range.endDay + 7 : range.endDay;
    return { open: momentOf(day, range.startTime), close: momentOf(endDay, range.endTime) };
  });
}
