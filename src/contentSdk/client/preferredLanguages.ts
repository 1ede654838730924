let preferredLanguages: readonly string[] = [];

/** The list is replaced, never changed, so that a call keeps the one it began with. */
export function setPreferredLanguages(tags: readonly string[]): void {
  preferredLanguages = [...tags];
}

export const getPreferredLanguages = (): readonly string[] => preferredLanguages;

export const languageContext = (tags = preferredLanguages): { headers: Record<string, string> } => ({
  headers: tags.length > 0 ? { 'Accept-Language': tags.join(',') } : {},
});
