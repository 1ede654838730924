import { isIOS } from '../operatingSystem';
import type { DeviceLocale } from '.';
import { tags } from './simulatedTags';

/** "zh-Hans-CN" in its parts; a tag without a country gets the language's most likely one. */
function localeOfTag(tag: string): DeviceLocale {
  // The first `Intl.Locale` takes a browser as long as a screen does, so the usual tag is read without one.
  const [, language = tag, script, region] =
    /^(\w+)(?:-([a-z]{4})\b)?(?:-([a-z]{2}|\d{3})\b)?/i.exec(tag) ?? [];
  const countryCode = region ?? new Intl.Locale(tag).maximize().region ?? '';
  return { languageCode: language, countryCode, languageTag: tag, scriptCode: script };
}

const locales = tags.map(localeOfTag);

export const getLocales = () => locales;
export const getTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;
export const uses24HourClock = (): boolean =>
  !new Intl.DateTimeFormat(tags[0], { hour: 'numeric' }).resolvedOptions().hour12;
export const getCountry = (): string => locales[0]?.countryCode ?? '';
export const preferredLanguages = isIOS ? tags : undefined;
export const localeIdentifier = (tags[0] ?? '').replaceAll('-', '_');
