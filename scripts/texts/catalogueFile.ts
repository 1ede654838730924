import { readFileSync } from 'node:fs';
import type { Catalogue, Category } from '../../src/localization/catalogue.ts';

export const categories: Category[] = ['LABEL', 'TITLE', 'BUTTON'];

export const catalogueFile = (tag: string): string => `src/localization/catalogues/${tag}.json`;

export function readCatalogue(tag: string): Catalogue {
  return JSON.parse(readFileSync(catalogueFile(tag), 'utf8'));
}

/** A catalogue as it stands in its file: sorted, with invisible characters as escapes. */
export function writtenCatalogue(catalogue: Catalogue): string {
  const sections = categories.map((category) => {
    const entries = Object.entries(catalogue[category] ?? {}).sort(([one], [other]) => byKeyText(one, other));
    return [category, Object.fromEntries(entries)];
  });
  const text = JSON.stringify(Object.fromEntries(sections), null, 2);
  return `${text.replace(/[\u00a0\u200b\u2011]/g, escaped)}\n`;
}

const escaped = (character: string) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** Letter case counts only between two keys that are otherwise the same: "YES" before "Yes". */
function byKeyText(one: string, other: string): number {
  return compare(one.toLowerCase(), other.toLowerCase()) || compare(one, other);
}

const compare = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);
