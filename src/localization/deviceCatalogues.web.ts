// Brings along what loads a script on demand.
import 'expo';
import { showPageLanguage } from '@/platform/pageLanguage';
import type { Catalogue } from './catalogue';
import { localization } from './deviceLocalization';
import { type CatalogueTag, localeChain } from './localeChain';

const catalogues: Record<CatalogueTag, () => Promise<{ default: Catalogue }>> = {
  es: () => import('./catalogues/es.json'),
  'es-ES': () => import('./catalogues/es-ES.json'),
  pt: () => import('./catalogues/pt.json'),
  fr: () => import('./catalogues/fr.json'),
  it: () => import('./catalogues/it.json'),
  de: () => import('./catalogues/de.json'),
  ja: () => import('./catalogues/ja.json'),
  zh: () => import('./catalogues/zh.json'),
};

const loaded: Catalogue[] = [];
export const deviceCatalogues: readonly Catalogue[] = loaded;

/**
 * Runs what looks texts up while it loads: at once in English, else when the browser has fetched the device's
 * catalogues. One that can't be fetched leaves its texts to the next in the chain.
 */
export function whenTextsAreReady(start: () => void): void {
  const chain = localeChain(localization.languageTag);
  showPageLanguage(chain[0] ?? 'en');
  if (chain.length > 0) void loadCatalogues(chain).then(start);
  else start();
}

async function loadCatalogues(chain: CatalogueTag[]): Promise<void> {
  for (const answer of await Promise.allSettled(chain.map((tag) => catalogues[tag]()))) {
    if (answer.status === 'fulfilled') loaded.push(answer.value.default);
    else console.error('Texts could not be loaded:', answer.reason);
  }
}
