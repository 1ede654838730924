import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';

/** As "05/03/2026.", since it ends a sentence; nothing for an invalid date. */
export const formatDay = (day: Date): string | undefined =>
  isValid(day) ? lightFormat(day, 'dd/MM/yyyy.') : undefined;
