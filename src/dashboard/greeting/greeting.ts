/*
 * Splits the day into three parts and holds a localized greeting for each.
 */
import { localize } from '@/localization/localize';

const title = localize('TITLE');

export type DayTime = 'morning' | 'afternoon' | 'evening';

export function dayTimeAt(hour: number): DayTime {
  if (hour < 12) return 'morning';
  // Hour 12 is already afternoon and hour 16 already evening.
  return hour < 16 ? 'afternoon' : 'evening';
}

export const greetings: Record<DayTime, string> = {
  morning: title('Good morning!'),
  afternoon: title('Good afternoon!'),
  evening: title('Good evening!'),
};
