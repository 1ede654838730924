/*
 * Turns the entries of a server list into the items that callers see. Incomplete entries are
 * removed first, then each of the rest is built according to its __typename. Guides that can fetch
 * related items go through factories, and the other kinds are put together here. All of them share
 * one source, which supplies the device and whatever later requests need.
 */
import type * as server from '../generated';
import type { ContentItem } from './ContentItem';
import {
  LinkedHowToContentItemSubCategory,
  LinkedLifestyleContentItemSubCategory,
  LinkedManualContentItemSubCategory,
  LinkedVideoContentItemSubCategory,
} from './enumerations';
import {
  type ItemSource,
  KorvelHowToContentItemFactory,
  KorvelTroubleshootingContentItemFactory,
} from './guideFactories';
import { commonFields, type Entry, isComplete, subCategoryOf } from './itemFields';

/**
 * Taken from the search query because its list can hold every kind handled here. Lists from the
 * other queries have to fit this shape, aliased sub-categories included.
 */
export type ServerEntry = NonNullable<server.SearchContentItemsQueryQuery['searchContentItems']>[number];

/** The items of a list, in its order. Incomplete ones, and kinds that this version doesn't know, are left out. */
export function itemsOf(entries: readonly ServerEntry[], source: ItemSource): ContentItem[] {
  // One factory of each sort serves the whole list, and the items' functions for related items
  // keep it alive.
  const howTo = new KorvelHowToContentItemFactory(source);
  const troubleshooting = new KorvelTroubleshootingContentItemFactory(source);

  // The generic Type keeps the exact name of the kind, so that the result fits its member of the
  // union. Where the server has no cosmeticUrl, the real url is shown.
  const linked = <Type extends string>(entry: Entry & { __typename: Type; cosmeticUrl: string | null }) => ({
    type: entry.__typename,
    ...commonFields(entry, source.device),
    cosmeticUrl: entry.cosmeticUrl ?? entry.url,
  });

  // The filter also narrows the types, so the cases can rely on id, title and url. flatMap adds a
  // returned item and drops an empty array: of three entries, one without a title and one of an
  // unknown kind, a single item is left.
  return entries.filter(isComplete).flatMap((entry): ContentItem | [] => {
    switch (entry.__typename) {
      case 'KorvelHowToContentItem':
        return howTo.create(entry);
      case 'KorvelTroubleshootingContentItem':
        return troubleshooting.create(entry);
      case 'LinkedHowToContentItem': {
        const subCategory = subCategoryOf(LinkedHowToContentItemSubCategory, entry.linkedHowToSubCategory);
        // A null isTrending counts as false.
        return { ...linked(entry), subCategory, isTrending: entry.isTrending ?? false };
      }
      case 'LinkedTroubleshootingContentItem':
        return linked(entry);
      case 'LinkedLifestyleContentItem': {
        const subCategory = subCategoryOf(
          LinkedLifestyleContentItemSubCategory,
          entry.linkedLifestyleSubCategory,
        );
        return { ...linked(entry), subCategory, isTrending: entry.isTrending ?? false };
      }
      case 'LinkedManualContentItem': {
        const subCategory = subCategoryOf(LinkedManualContentItemSubCategory, entry.linkedManualSubCategory);
        return { ...linked(entry), subCategory };
      }
      case 'LinkedVideoContentItem': {
        const subCategory = subCategoryOf(LinkedVideoContentItemSubCategory, entry.linkedVideoSubCategory);
        return { ...linked(entry), subCategory, isTrending: entry.isTrending ?? false };
      }
      // Doesn't use linked, because a tutorial item has no cosmeticUrl.
      case 'LinkedTutorialContentItem':
        return { type: entry.__typename, ...commonFields(entry, source.device) };
      // Reached at run time when the server sends a kind without a case above. Throwing here would
      // lose the whole list over one entry.
      default:
        return [];
    }
  });
}
