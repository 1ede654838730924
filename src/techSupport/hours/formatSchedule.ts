/*
 * Turns a week of hours, Monday first, into text. Days are compared by their formatted times:
 * seven alike give one line, and otherwise the weekdays and the weekend are each folded or listed
 * by name.
 */
import { localize } from '@/localization/localize';
import type { LiveSupportHours, Moment, OpenHours } from './findMoments';

const label = localize('LABEL');
const everyday = label('Everyday');
const closed = label('Closed');
const weekdays = {
  together: label('Mon-Fri'),
  names: [label('Monday'), label('Tuesday'), label('Wednesday'), label('Thursday'), label('Friday')],
};
const weekend = { together: label('Weekends'), names: [label('Saturday'), label('Sunday')] };

/** By hand, since platforms differ in the blank and in the case of "am". */
function formatTime({ hour, minute }: Moment): string {
  // Hours 0 and 12 both leave 0 and so read 12: 0:05 becomes 12:05 am, 13:30 becomes 1:30 pm. The
  // no-break space keeps the two parts on one line.
  return `${hour % 12 || 12}:${String(minute).padStart(2, '0')}\u00a0${hour < 12 ? 'am' : 'pm'}`;
}

const formatTimeFromHours = (hours: OpenHours | null | undefined) =>
  hours ? `${formatTime(hours.open)} - ${formatTime(hours.close)}` : closed;

const areAlike = (times: string[]) => times.every((time) => time === times[0]);

const line = (name: string, value?: string) => label('{{name}}: {{value}}', { name, value });

const linesOf = ({ together, names }: typeof weekdays, times: string[]) =>
  areAlike(times) ? [line(together, times[0])] : names.map((name, day) => line(name, times[day]));

/** The week in as few lines as it allows. */
export function formatScheduleFromArray(hours: LiveSupportHours): string {
  // There are seven entries even for a shorter list; a missing day reads as closed.
  const times = Array.from({ length: 7 }, (_, day) => formatTimeFromHours(hours[day]));
  if (areAlike(times)) return line(everyday, times[0]);
  return [...linesOf(weekdays, times.slice(0, 5)), ...linesOf(weekend, times.slice(5))].join('\n');
}
