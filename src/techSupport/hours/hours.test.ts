/*
 * Runs weekly ranges through `findMoments` and, in most cases, on through
 * `formatScheduleFromArray`, so conversion and wording are checked together. The small builders
 * keep each case to days and hours.
 */
import type { WeeklyRange } from './availabilityService';
import { findMoments } from './findMoments';
import { formatScheduleFromArray } from './formatSchedule';

const newYork = 'America/New_York';
/**
 * Takes decimal hours: 9 + 5 / 60 gives 9:05, with rounding to absorb the error of the fraction.
 */
const at = (hour: number) => ({ hour: Math.floor(hour), minute: Math.round((hour % 1) * 60), second: 0 });
/**
 * A closing hour below the opening one belongs to the next day: Saturday from 20 to 2 ends on (6 +
 * 1) % 7, Sunday.
 */
const on = (days: number[], from: number, to: number): WeeklyRange[] =>
  days.map((day) => ({
    startDay: day,
    startTime: at(from),
    endDay: to < from ? (day + 1) % 7 : day,
    endTime: at(to),
  }));
const weekdays = [1, 2, 3, 4, 5];
/**
 * Cases are written with plain blanks, which become the no-break spaces of the real output.
 */
const lines = (...texts: string[]) => texts.join('\n').replace(/ ([ap]m)/g, '\u00a0$1');

// `findMoments` works within the current week, so the clock is frozen to keep the results the same
// on any day.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-17T15:00:00Z') }));

test.each([
  [on([...weekdays, 6, 0], 8, 20), ['Everyday: 8:00 am - 8:00 pm']],
  [
    [...on(weekdays, 8, 20), ...on([6, 0], 9 + 5 / 60, 12)],
    ['Mon-Fri: 8:00 am - 8:00 pm', 'Weekends: 9:05 am - 12:00 pm'],
  ],
  [on(weekdays, 8, 20), ['Mon-Fri: 8:00 am - 8:00 pm', 'Weekends: Closed']],
  [on([6], 20, 2), ['Mon-Fri: Closed', 'Saturday: 8:00 pm - 2:00 am', 'Sunday: Closed']],
  [
    on([0, 2, 6], 0, 18),
    [
      'Monday: Closed',
      'Tuesday: 12:00 am - 6:00 pm',
      'Wednesday: Closed',
      'Thursday: Closed',
      'Friday: Closed',
      'Weekends: 12:00 am - 6:00 pm',
    ],
  ],
  [[], ['Everyday: Closed']],
])('week %# reads as its lines', (ranges, expected) => {
  expect(formatScheduleFromArray(findMoments({ timeZone: newYork, ranges }, newYork))).toBe(
    lines(...expected),
  );
});

test('hours are shown in the phone’s zone', () => {
  const hours = findMoments(
    { timeZone: newYork, ranges: on([...weekdays, 6, 0], 9, 17) },
    'America/Los_Angeles',
  );
  expect(formatScheduleFromArray(hours)).toBe(lines('Everyday: 6:00 am - 2:00 pm'));
});

test('Saturday night closes in the next week, also when the clocks change in between', () => {
  jest.setSystemTime(new Date('2026-10-28T15:00:00Z'));
  // Index 5 is Saturday. It opens at 20:00, four hours behind UTC, which is 5:30 in Kolkata; by
  // 4:00 New York is five hours behind, so closing falls at 14:30.
  const saturday = findMoments({ timeZone: newYork, ranges: on([6], 20, 4) }, 'Asia/Kolkata')[5];
  expect(saturday).toEqual({ open: { hour: 5, minute: 30 }, close: { hour: 14, minute: 30 } });
});

test('a zone that nobody knows is a failure, not a schedule', () => {
  expect(() => findMoments({ timeZone: 'Moon/Base', ranges: on([1], 9, 17) }, newYork)).toThrow();
});
