/*
 * Serves the state and the weekly hours of a support desk, both taken from the desk that deskOf
 * picks by a request header. Where deskOf throws, both routes fail.
 */
import type { Context } from './core/context.ts';
import { refusal } from './core/refusals.ts';
import { restServer } from './core/restServer.ts';

const timeZone = 'America/New_York';
/**
 * Numbered as in Date.getDay, with Sunday as 0.
 */
const mondayToSunday = [1, 2, 3, 4, 5, 6, 0];

/**
 * An end at 24 becomes hour 0 of the next day; for Saturday, (6 + 1) % 7 = 0 is Sunday.
 */
const rangeOf = (day: number, from: number, to: number) => ({
  startDay: day,
  startTime: { hour: from, minute: 0, second: 0 },
  endDay: to === 24 ? (day + 1) % 7 : day,
  endTime: { hour: to % 24, minute: 0, second: 0 },
});

const allDay = mondayToSunday.map((day) => rangeOf(day, 0, 24));
/**
 * Only 0 and 6 divide by 6 without a rest, so the weekend gets the shorter hours.
 */
const officeHours = mondayToSunday.map((day) => (day % 6 === 0 ? rangeOf(day, 9, 17) : rangeOf(day, 8, 20)));

function isOfficeOpen(): boolean {
  // Writes the time as New York shows it and reads it back as local time, so getDay and getHours
  // follow that clock.
  const now = new Date(new Date().toLocaleString('en-US', { timeZone }));
  // The end hour is exclusive: at 20:00 on a weekday the office is closed. Comparing hours alone
  // works because no office range passes midnight.
  return officeHours.some(
    ({ startDay, startTime, endTime }) =>
      startDay === now.getDay() && startTime.hour <= now.getHours() && now.getHours() < endTime.hour,
  );
}

/** The support key chooses the desk. Its hours are public, so whoever names none hears of the usual one. */
function deskOf({ request }: Context) {
  switch (request.headers.get('x-support-key')) {
    case 'local-support-silent':
      throw refusal('busy', 'The service is down for maintenance.');
    case 'local-support-closed':
      return { ranges: officeHours, isOpen: false };
    case 'local-support-office':
      return { ranges: officeHours, isOpen: isOfficeOpen() };
    default:
      return { ranges: allDay, isOpen: true };
  }
}

/** Says whether analysts are at their desks, and when they usually are. */
export const availability = restServer({
  'GET /state': (context) => ({ state: deskOf(context).isOpen ? 'available' : 'unavailable' }),
  'GET /hours': (context) => ({ timeZone, ranges: deskOf(context).ranges }),
});
