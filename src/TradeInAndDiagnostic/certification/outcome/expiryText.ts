import { format } from 'date-fns/format';

/** "June 5 at 3:07pm CEST", in the phone's time zone. */
export function expiryText(expiry: Date): string {
  const parts = new Intl.DateTimeFormat('en-US', { timeZoneName: 'long' }).formatToParts(expiry);
  const zone = parts.find(({ type }) => type === 'timeZoneName')?.value ?? '';
  const initials = zone.split(' ').map((word) => word.charAt(0).toUpperCase());
  return `${format(expiry, "MMMM d 'at' h:mmaaa")} ${initials.join('')}`;
}
