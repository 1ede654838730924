/**
 * Sets the `lang` of the root element; without a document it does nothing.
 */
export function showPageLanguage(languageTag: string): void {
  const page = globalThis.document?.documentElement;
  if (page) page.lang = languageTag;
}
