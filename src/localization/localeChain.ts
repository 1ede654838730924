const tags = ['es', 'es-ES', 'pt', 'fr', 'it', 'de', 'ja', 'zh'] as const;

export type CatalogueTag = (typeof tags)[number];

/** The catalogues for a device's language, the most specific one first. English stands behind them all. */
export function localeChain(languageTag: string): CatalogueTag[] {
  const language = languageTag.split('-')[0];
  return [...new Set([languageTag, language])].flatMap((wanted) => tags.filter((tag) => tag === wanted));
}
