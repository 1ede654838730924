/*
 * Adds an Accept-Language header that is worked out once, when the module loads.
 */
import { SetContextLink } from '@apollo/client/link/context';
import { localeIdentifier, preferredLanguages } from '@/platform/deviceLocale';
import { isIOS } from '@/platform/operatingSystem';

const languages = isIOS && preferredLanguages?.length ? preferredLanguages : [localeIdentifier || '*'];

/**
 * Language tags take hyphens: ['en_US', 'de_DE'] becomes "en-US,de-DE".
 */
const preferredLocales = languages.map((language) => language.replaceAll('_', '-')).join(',');

export const localeLink = new SetContextLink(({ headers }) => ({
  headers: { ...headers, 'Accept-Language': preferredLocales },
}));
