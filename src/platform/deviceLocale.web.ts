/*
 * Takes the languages once, while the module loads: the identity's locale alone if it has one,
 * otherwise the browser's list in its order. A later change of language shows only after a reload.
 */
import { identity } from './phone/identity.web';
import { localeOfTag } from './phone/localeOfTag';

const tags = identity.locale ? [identity.locale] : [...window.navigator.languages];
const locales = tags.map(localeOfTag);

export const getLocales = () => locales;
export const getTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;
export const getCountry = (): string => locales[0]?.countryCode ?? '';
export const preferredLanguages = identity.operatingSystem === 'ios' ? tags : undefined;
export const localeIdentifier = (tags[0] ?? '').replaceAll('-', '_');
