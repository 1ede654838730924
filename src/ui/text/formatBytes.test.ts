/*
 * Checks the choice of unit, the rounding and the handling of absent or textual counts.
 */
import { formatBytes, formatBytesForSNCR } from './formatBytes';

// The unit is chosen before rounding: 999999 stays in KB, and 999.999 then rounds to 1000.
test.each([
  [formatBytes, undefined, undefined, '0 Bytes'],
  [formatBytes, '0', undefined, '0 Bytes'],
  [formatBytes, 999, undefined, '999 Bytes'],
  [formatBytes, 1500, undefined, '1.5 KB'],
  [formatBytes, '1234567', undefined, '1.23 MB'],
  [formatBytes, 1234567, 0, '1 MB'],
  [formatBytes, 999999, -1, '1000 KB'],
  [formatBytesForSNCR, 1000, undefined, '1000 Bytes'],
  [formatBytesForSNCR, 1048576, undefined, '1 MB'],
  [formatBytesForSNCR, 5e9, undefined, '4.66 GB'],
])('%p %s %s is %s', (format, bytes, decimals, text) => expect(format(bytes, decimals)).toBe(text));
