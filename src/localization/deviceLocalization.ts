import { getCountry, getLocales, getTimeZone } from '@/platform/deviceLocale';

const locales = getLocales();

/** The device's language settings as they were when the app started; a later change isn't followed. */
export const localization = {
  languageCode: locales[0]?.languageCode || 'en',
  languageCodes: locales.map((locale) => locale.languageCode),
  countryCode: locales[0]?.countryCode || 'US',
  countryCodes: locales.map((locale) => locale.countryCode),
  languageTag: locales[0]?.languageTag || 'en-us',
  languageTags: locales.map((locale) => locale.languageTag),
  // A browser sets up all its date formats to answer this, and no first screen asks.
  get timeZone(): string {
    return getTimeZone();
  },
  region: getCountry(),
} as const;
