import { parsePhoneNumberFromString } from 'libphonenumber-js';
import { isUsable } from './nodes';
import { unbroken } from './unbroken';

export interface ParsedPhoneNumber {
  /** The link that dials the number. */
  uri: string;
  /** In the form of its country; it never wraps across lines. */
  formatted: string;
}

/** Numbers without an international prefix are American ones. */
export function parsePhoneNumber(text: string | null | undefined): ParsedPhoneNumber | undefined {
  if (!isUsable(text) || /^0+$/.test(text)) return undefined;
  const number = parsePhoneNumberFromString(text, 'US');
  return number && { uri: number.getURI(), formatted: unbroken(number.formatNational()) };
}
