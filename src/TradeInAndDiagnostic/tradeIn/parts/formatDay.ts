import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { localDate } from '@/localization/localDate';

/** In English as "05/03/2026", the 5th of March; nothing for an invalid date. */
export const formatDay = (day: Date): string | undefined =>
  isValid(day) ? localDate(day, {}, lightFormat(day, 'dd/MM/yyyy')) : undefined;
