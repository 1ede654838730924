import { reloadAppAsync } from 'expo';
import * as localization from 'expo-localization';
import { AppState } from 'react-native';
import { isIOS } from '../operatingSystem';

export interface DeviceLocale {
  languageCode: string;
  countryCode: string;
  languageTag: string;
  scriptCode?: string;
}

const locales: DeviceLocale[] = localization
  .getLocales()
  .map(({ languageCode, regionCode, languageTag, languageScriptCode }) => ({
    languageCode: languageCode ?? '',
    countryCode: regionCode ?? '',
    languageTag,
    scriptCode: languageScriptCode ?? undefined,
  }));

// Texts are looked up while modules load. An iPhone starts the app anew by itself.
AppState.addEventListener('change', (state) => {
  const [chosen] = localization.getLocales();
  if (state === 'active' && chosen.languageTag !== locales[0]?.languageTag) void reloadAppAsync();
});

const timeZone = localization.getCalendars()[0]?.timeZone ?? '';
const country = locales[0]?.countryCode ?? '';

/** The user's locales in order of preference. */
export const getLocales = (): DeviceLocale[] => locales;

export const getTimeZone = (): string => timeZone;

/** As the phone is set now. */
export const uses24HourClock = (): boolean => localization.getCalendars()[0]?.uses24hourClock ?? false;

/** The country of the phone's region setting, such as "US". */
export const getCountry = (): string => country;

/** The language tags in order of preference; only an iPhone tells them. */
export const preferredLanguages: readonly string[] | undefined = isIOS
  ? locales.map(({ languageTag }) => languageTag)
  : undefined;

/** The chosen locale as the system writes it, such as "en_US". */
export const localeIdentifier: string = (locales[0]?.languageTag ?? '').replaceAll('-', '_');
