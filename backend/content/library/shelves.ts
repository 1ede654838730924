/*
 * Gathers the articles of all devices into shelves and indexes them by key when the module loads.
 * `entriesOf` wraps an article together with its section and shelf, and the index is built from
 * those entries, so whoever finds an article by key also learns where it stands. Pages and queries
 * start from here, either with a shelf and a section or with a single key.
 */
import type { Article, Shelf } from './article.ts';
import { router, television, washer } from './home.ts';
import { phone } from './phone.ts';

/**
 * Repeats the list until there are a thousand articles. It must not be empty: `index % 0` is NaN,
 * and reading `isTrending` of undefined would throw while the module loads. Copies keep their
 * `related` keys, so their links lead to the entries under the plain keys, not to other copies.
 */
const thousandOf = (articles: readonly Article[]): Article[] =>
  Array.from({ length: 1000 }, (_, index) => {
    // With ten articles, index 10 wraps round to the first one, whose copy then gets a key ending
    // in "-11".
    const article = articles[index % articles.length] as Article;
    // Only the first twelve places can trend. Otherwise one trending article out of ten would turn
    // into a hundred.
    const isTrending = article.isTrending && index < 12;
    return {
      ...article,
      key: `${article.key}-${index + 1}`,
      title: `${article.title} (${index + 1})`,
      isTrending,
    };
  });

/** For trying long lists. */
const large: Shelf = {
  howTo: thousandOf(phone.howTo),
  troubleshooting: thousandOf(phone.troubleshooting),
  lifestyle: thousandOf(phone.lifestyle),
  videos: thousandOf(phone.videos),
  manuals: thousandOf(phone.manuals),
};

/**
 * The order counts for the index below: where two shelves share a key, the later shelf wins.
 */
export const shelves = { phone, television, router, washer, large };

/**
 * This order is also the order in which a search gathers its entries.
 */
export const sections = ['howTo', 'troubleshooting', 'lifestyle', 'videos', 'manuals', 'tutorial'] as const;

export type Section = (typeof sections)[number];

/** An article and where it stands. */
export interface Entry {
  article: Article;
  section: Section;
  shelf: Shelf;
}

/**
 * A section may hold a list, a single article or nothing. Wrapping the value in an array and
 * flattening it once turns all three into a plain list.
 */
export const entriesOf = (shelf: Shelf, section: Section): Entry[] =>
  [shelf[section] ?? []].flat().map((article) => ({ article, section, shelf }));

/**
 * A Map keeps the last entry for a repeated key, so a duplicate hides the earlier article. The
 * number that `thousandOf` adds keeps its copies from replacing their originals.
 */
const entryByKey = new Map(
  Object.values(shelves)
    .flatMap((shelf) => sections.flatMap((section) => entriesOf(shelf, section)))
    .map((entry) => [entry.article.key, entry]),
);

export const findEntry = (key: string): Entry | undefined => entryByKey.get(key);

/**
 * Keeps the order of the `related` list. A key without an entry becomes an empty array, which
 * `flatMap` removes.
 */
export const relatedTo = ({ article }: Entry): Entry[] =>
  (article.related ?? []).flatMap((key) => findEntry(key) ?? []);
