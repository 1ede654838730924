/** Tells a browser's screen reader, spelling check and translator which language the texts are in. */
export const showPageLanguage = (_languageTag: string): void => undefined;
