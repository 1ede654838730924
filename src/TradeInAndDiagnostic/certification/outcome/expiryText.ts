/*
 * Turns an expiry into a readable date and time, handing localDate both the format options and a
 * ready English text.
 */
import { format } from 'date-fns/format';
import { localDate } from '@/localization/localDate';

function inEnglish(expiry: Date): string {
  const parts = new Intl.DateTimeFormat('en-US', { timeZoneName: 'long' }).formatToParts(expiry);
  const zone = parts.find(({ type }) => type === 'timeZoneName')?.value ?? '';
  // Builds the short zone from its long name: 'Central European Summer Time' becomes 'CEST'.
  // Without a zone name the result is an empty string.
  const initials = zone.split(' ').map((word) => word.charAt(0).toUpperCase());
  return `${format(expiry, "MMMM d 'at' h:mmaaa")} ${initials.join('')}`;
}

/** "June 5 at 3:07pm CEST", in the phone's time zone. */
export const expiryText = (expiry: Date): string =>
  localDate(
    expiry,
    { month: 'long', day: 'numeric', hour: 'numeric', minute: 'numeric', timeZoneName: 'short' },
    inEnglish(expiry),
  );
