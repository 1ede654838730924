import { localDate } from '@/localization/localDate';

/** Ten digits are written the American way; any other number stays as it is. */
export function formatPhoneNumber(number?: string | number | null): string {
  if (!number) return 'N/A';
  const parts = /^(\d{3})(\d{3})(\d{4})$/.exec(String(number).replace(/\D/g, ''));
  return parts ? `(${parts[1]}) ${parts[2]}-${parts[3]}` : String(number);
}

/** In English "07/04/23" for the 4th of July 2023. */
export function formatDate(date: Date): string {
  if (Number.isNaN(date.getMonth())) return 'N/A';
  const english = [date.getMonth() + 1, date.getDate(), date.getFullYear() % 100]
    .map((part) => String(part).padStart(2, '0'))
    .join('/');
  return localDate(date, {}, english);
}
