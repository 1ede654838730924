import { parsePhoneNumberFromString } from 'libphonenumber-js';

/** A typed phone number as people write it, with its country's code; what is none stays as it was typed. */
export function inFullForm(typed: string): string {
  const number = parsePhoneNumberFromString(typed, 'US');
  if (!number?.isValid()) return typed;
  return number.countryCallingCode === '1' ? `+1 ${number.formatNational()}` : number.formatInternational();
}
