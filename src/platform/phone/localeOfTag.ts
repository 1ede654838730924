import type { DeviceLocale } from '../deviceLocale';

/** "zh-Hans-CN" in its parts; a tag without a country gets the language's most likely one. */
export function localeOfTag(tag: string): DeviceLocale {
  const { language, script, region } = new Intl.Locale(tag);
  const countryCode = region ?? new Intl.Locale(tag).maximize().region ?? '';
  return { languageCode: language, countryCode, languageTag: tag, scriptCode: script };
}
