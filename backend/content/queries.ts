/*
 * Answers the content queries of the GraphQL API. The lists and the search start from a device:
 * its service is checked, its shelf is found, and the shelf's entries are turned into items.
 * Queries for related articles start from an article's key instead and need no device. `withInput`
 * fits these plain functions to the form that a resolver has, handing them the input and the base
 * address.
 */
import type { Context } from '../core/context.ts';
import { checkService, coverageOf, type DeviceInput } from './devices.ts';
import { isOwnGuide, itemOf } from './items.ts';
import type { Platform } from './library/article.ts';
import { entriesOf, findEntry, relatedTo, type Section, sections } from './library/shelves.ts';
import { searchCatalogue, searchEntries } from './search.ts';

interface ListInput {
  device: DeviceInput;
  platformType?: Platform;
}

interface SearchInput extends ListInput {
  query: string;
  filter?: { korvelHowToContentItemSubCategory?: string };
}

/** A resolver of a field whose one argument is `input`. */
export const withInput =
  <Input, Answer>(answer: (input: Input, base: URL) => Answer) =>
  (_: unknown, { input }: { input: Input }, { base }: Context) =>
    answer(input, base);

function itemsOf(section: Section, { device, platformType }: ListInput, base: URL) {
  // Comes before the shelf is read, so if the check throws, no list is built.
  checkService(device, section);
  const { shelf } = coverageOf(device);
  // A platform that the caller names wins. Without one, the brand "Apple" means IOS, and any other
  // brand leaves the platform undefined instead of guessing ANDROID.
  const platform = platformType ?? (device.brand === 'Apple' ? 'IOS' : undefined);
  // A device without a shelf gets an empty list, not an error.
  return shelf ? entriesOf(shelf, section).map((entry) => itemOf(entry, base, platform)) : [];
}

const list = (section: Section) => withInput((input: ListInput, base) => itemsOf(section, input, base));

/**
 * Makes one resolver per section. The two queries name their id differently, hence `idField`, but
 * both look it up among all entries; only the results are limited to the section. An unknown id
 * gives an empty list.
 */
const related = (section: Section, idField: string) =>
  withInput((input: Record<string, string>, base) => {
    const entry = findEntry(input[idField] ?? '');
    const others = entry ? relatedTo(entry) : [];
    return others.filter((other) => other.section === section).map((other) => itemOf(other, base));
  });

function search({ device, platformType, query, filter }: SearchInput, base: URL) {
  checkService(device, 'search');
  const { shelf } = coverageOf(device);
  const topic = filter?.korvelHowToContentItemSubCategory;
  // Without a topic every section is searched. With one, only our own guides on that topic remain:
  // 'CONNECTIVITY' can keep 'join-wifi' and 'pair-bluetooth', but no manual or video.
  const entries = sections
    .flatMap((section) => (shelf ? entriesOf(shelf, section) : []))
    .filter((entry) => !topic || (isOwnGuide(entry) && entry.article.topic === topic));
  return searchEntries(entries, query).map((entry) => itemOf(entry, base, platformType));
}

/**
 * The field names here are what clients ask for. The tutorial is a single item, so its field takes
 * the first entry of the list, which is undefined when the shelf has none.
 */
export const queries = {
  howToContentItems: list('howTo'),
  troubleshootingContentItems: list('troubleshooting'),
  linkedLifestyleContentItems: list('lifestyle'),
  linkedManualContentItems: list('manuals'),
  linkedVideoContentItems: list('videos'),
  linkedTutorialContentItem: withInput((input: ListInput, base) => itemsOf('tutorial', input, base)[0]),
  relatedKorvelHowToContentItems: related('howTo', 'korvelHowToContentItemId'),
  relatedKorvelTroubleshootingContentItems: related('troubleshooting', 'korvelTroubleshootingContentItemId'),
  searchContentItems: withInput(search),
  searchDevices: withInput(({ searchQuery }: { searchQuery: string }) => searchCatalogue(searchQuery)),
};
