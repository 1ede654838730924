/*
 * Words how far a moment is from now, and loads just the date-fns locale that the language asks
 * for. A language with no entry passes an undefined locale, and date-fns then writes English.
 */
import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import type { Locale } from 'date-fns/locale';
import { localization } from '@/localization/deviceLocalization';

// A phone's `Intl` has no relative times.
const locales: Record<string, () => Promise<Locale>> = {
  de: async () => (await import('date-fns/locale/de')).de,
  es: async () => (await import('date-fns/locale/es')).es,
  fr: async () => (await import('date-fns/locale/fr')).fr,
  it: async () => (await import('date-fns/locale/it')).it,
  ja: async () => (await import('date-fns/locale/ja')).ja,
  // Keys are bare language codes, so "pt" gets the Brazilian wording.
  pt: async () => (await import('date-fns/locale/pt-BR')).ptBR,
  zh: async () => (await import('date-fns/locale/zh-CN')).zhCN,
};

/** Such as "3 days ago", in the app's language. */
export const timeAgo = async (moment: Date | number, language = localization.languageCode): Promise<string> =>
  formatDistanceToNow(moment, { addSuffix: true, locale: await locales[language]?.() });
