/*
 * Finds articles and devices by the words of a query. Query and text both go through `plain`, so
 * case, hyphens and apostrophes make no difference, and a match needs every word but in no
 * particular order. Both searches split the query with `wordsOf` and stop early when no word is
 * left.
 */
import { catalogue, outage } from './devices.ts';
import type { Entry } from './library/shelves.ts';

/** "wifi" finds "Wi-Fi", and "wont" finds "won’t". */
const plain = (text: string) => text.toLowerCase().replace(/[-'’]/g, '');

/**
 * Hyphens and apostrophes go before the split, so "Wi-Fi" stays one word, "wifi", while "wi fi"
 * gives two. Letters and digits of any script count as parts of words.
 */
function wordsOf(query: string): string[] {
  const words = plain(query)
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);
  // Only the whole word sets this off, in any case and anywhere in the query; "outages" doesn't.
  if (words.includes('outage')) throw outage();
  return words;
}

/**
 * Looks for parts of words, so "charge" also finds "charger". For an empty list `every` is true,
 * which is why both searches return early without words.
 */
const holdsAll = (text: string, words: string[]) => words.every((word) => plain(text).includes(word));

/**
 * Takes in the texts for both platforms, so an article can match on words that the reader's own
 * platform won't show.
 */
const fullText = ({ article: { title, lead, steps } }: Entry) =>
  [
    title,
    lead,
    ...steps.flat().flatMap((text) => (typeof text === 'string' ? text : Object.values(text))),
  ].join(' ');

/** The articles that hold every word; first those that have them in the title. */
export function searchEntries(entries: Entry[], query: string): Entry[] {
  const words = wordsOf(query);
  if (words.length === 0) return [];
  const isInTitle = (entry: Entry) => Number(holdsAll(entry.article.title, words));
  // The sort is stable, so entries keep their order within the two groups. For "wifi", 'join-wifi'
  // has it in the title and comes before 'back-up', which has it only in a step.
  return entries
    .filter((entry) => holdsAll(fullText(entry), words))
    .sort((a, b) => isInTitle(b) - isInTitle(a));
}

export function searchCatalogue(query: string) {
  const words = wordsOf(query);
  if (words.length === 0) return [];
  return catalogue.filter(({ displayName, type }) => holdsAll(`${displayName} ${type}`, words));
}
