import { localization } from './deviceLocalization';
import { localeChain } from './localeChain';

const { languageTag } = localization;

/** A language without a catalogue reads its dates and numbers as it reads the texts: in English. */
export const formattingTag = localeChain(languageTag).length > 0 ? languageTag : 'en-US';

/**
 * A date as the phone's language orders and names its parts. English keeps the form that a place gives it:
 * `localDate(day, {}, '12/1/2026')` is 1/12/2026 in Spanish.
 */
export const localDate = (date: Date, parts: Intl.DateTimeFormatOptions, inEnglish?: string): string =>
  inEnglish !== undefined && formattingTag === 'en-US'
    ? inEnglish
    : date.toLocaleDateString(formattingTag, parts);
