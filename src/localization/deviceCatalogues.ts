import type { Catalogue } from './catalogue';
import { localization } from './deviceLocalization';
import { type CatalogueTag, localeChain } from './localeChain';

const catalogues: Record<CatalogueTag, () => Catalogue> = {
  es: () => require('./catalogues/es.json'),
  'es-ES': () => require('./catalogues/es-ES.json'),
  pt: () => require('./catalogues/pt.json'),
  fr: () => require('./catalogues/fr.json'),
  it: () => require('./catalogues/it.json'),
  de: () => require('./catalogues/de.json'),
  ja: () => require('./catalogues/ja.json'),
  zh: () => require('./catalogues/zh.json'),
};

/** The catalogues of the device's language. A phone has them in its bundle and evaluates only these. */
export const deviceCatalogues: readonly Catalogue[] = localeChain(localization.languageTag).map((tag) =>
  catalogues[tag](),
);

/** Runs what looks texts up while it loads. */
export function whenTextsAreReady(start: () => void): void {
  start();
}
