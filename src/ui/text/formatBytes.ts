import { formattingTag } from '@/localization/localDate';
import { localize } from '@/localization/localize';

const units = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

/** French counts in octets, and half of the languages write a decimal comma. */
const written = (amount: number, unit: number) =>
  `${amount.toLocaleString(formattingTag, { useGrouping: false })} ${localize('LABEL')(units[unit] as string)}`;

const formatter =
  (base: number) =>
  (bytes?: number | string | null, decimals = 2): string => {
    const count = Number(bytes ?? 0);
    if (!(count > 0)) return written(0, 0);
    const power = Math.floor(Math.log(count) / Math.log(base));
    const unit = Math.min(Math.max(power, 0), units.length - 1);
    const factor = 10 ** Math.max(0, decimals);
    return written(Math.round((count / base ** unit) * factor) / factor, unit);
  };

/** A size as text, 1000 bytes to the kilobyte: "1.23 MB". */
export const formatBytes = formatter(1000);

/** The same with 1024, as the backup counts. */
export const formatBytesForSNCR = formatter(1024);
