import { localization } from '@/localization/deviceLocalization';
import type { HoursConfiguration, TimeOfDay } from './availabilityService';
import { zoneClock } from './zoneClock';

/** As the device's clock shows it. */
export interface Moment {
  hour: number;
  minute: number;
}

export interface OpenHours {
  open: Moment;
  close: Moment;
}

/** Monday to Sunday, in the device's time zone; null for a day without hours. */
export type LiveSupportHours = (OpenHours | null)[];

const mondayToSunday = [1, 2, 3, 4, 5, 6, 0];

/** This week's moments of the service's ranges. Throws when a zone or a time can't be read. */
export function findMoments(
  { timeZone, ranges }: HoursConfiguration,
  deviceZone = localization.timeZone,
): LiveSupportHours {
  const [service, device] = [zoneClock(timeZone), zoneClock(deviceZone)];
  const today = service.readingAt(Date.now());
  const sunday = today.getUTCDate() - today.getUTCDay();

  function momentOf(day: number, { hour, minute }: TimeOfDay): Moment {
    const atService = Date.UTC(today.getUTCFullYear(), today.getUTCMonth(), sunday + day, hour, minute);
    const here = device.readingAt(service.timeOf(atService));
    if (Number.isNaN(here.getTime())) throw new RangeError('The opening hours name no moment');
    return { hour: here.getUTCHours(), minute: here.getUTCMinutes() };
  }

  return mondayToSunday.map((day) => {
    const range = ranges.find(({ startDay }) => startDay === day);
    if (!range) return null;
    const endDay = range.endDay < day ? range.endDay + 7 : range.endDay;
    return { open: momentOf(day, range.startTime), close: momentOf(endDay, range.endTime) };
  });
}
