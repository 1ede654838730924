import { isIOS } from './operatingSystem';
import { isSimulated } from './phone/isSimulated';
import { localeOfTag } from './phone/localeOfTag';

export interface DeviceLocale {
  languageCode: string;
  countryCode: string;
  languageTag: string;
  scriptCode?: string;
}

interface Localization {
  locales: DeviceLocale[];
  timeZone: string;
  country: string;
}

const ofTests = (): Localization => ({
  locales: [localeOfTag('en-US')],
  timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
  country: 'US',
});

function onPhone(): Localization {
  const localization = require('expo-localization') as typeof import('expo-localization');
  const locales = localization.getLocales();
  return {
    locales: locales.map(({ languageCode, regionCode, languageTag, languageScriptCode }) => ({
      languageCode: languageCode ?? '',
      countryCode: regionCode ?? '',
      languageTag,
      scriptCode: languageScriptCode ?? undefined,
    })),
    timeZone: localization.getCalendars()[0]?.timeZone ?? '',
    country: locales[0]?.regionCode ?? '',
  };
}

const { locales, timeZone, country } = isSimulated ? ofTests() : onPhone();

/** The user's locales in order of preference. */
export const getLocales = (): DeviceLocale[] => locales;

export const getTimeZone = (): string => timeZone;

/** The country of the phone's region setting, such as "US". */
export const getCountry = (): string => country;

/** The language tags in order of preference; only an iPhone tells them. */
export const preferredLanguages: readonly string[] | undefined = isIOS
  ? locales.map(({ languageTag }) => languageTag)
  : undefined;

/** The chosen locale as the system writes it, such as "en_US". */
export const localeIdentifier: string = (locales[0]?.languageTag ?? '').replaceAll('-', '_');
