/*
 * Builds the two kinds of guide that can fetch related guides. A factory turns a server entry into
 * an item and gives it a function that, when called, queries by the item's id and passes the
 * complete entries of the answer back through the same factory. Related items can therefore be
 * followed to any depth, one request at a time. Client, device and languages come from the shared
 * source throughout.
 */
import { type ContentClient, requireField } from '../client/ContentClient';
import { languageContext } from '../client/preferredLanguages';
import type { KorvelHowToContentItemFragmentFragment } from '../generated';
import type { Device, KorvelHowToContentItem, KorvelTroubleshootingContentItem } from './ContentItem';
import { KorvelHowToContentItemSubCategory } from './enumerations';
import { commonFields, type Entry, isComplete, subCategoryOf } from './itemFields';
import {
  RelatedKorvelHowToContentItemsQuery,
  RelatedKorvelTroubleshootingContentItemsQuery,
} from './related.graphql';

/** What one call of a gateway began with. Its items, and the items related to them, keep to it. */
export interface ItemSource {
  client: ContentClient;
  device: Device;
  /**
   * Kept from the first request, so related items are asked for in the same languages even if the
   * preferences have changed since.
   */
  preferredLanguages: readonly string[];
}

export class KorvelHowToContentItemFactory {
  constructor(private readonly source: ItemSource) {}

  /**
   * Does not check for completeness itself. The Entry type demands an id, title and url, so
   * callers filter with isComplete first.
   */
  create(data: KorvelHowToContentItemFragmentFragment & Entry): KorvelHowToContentItem {
    return {
      type: 'KorvelHowToContentItem',
      ...commonFields(data, this.source.device),
      subCategory: subCategoryOf(KorvelHowToContentItemSubCategory, data.korvelHowToSubCategory),
      relatedContentItems: this.createRelatedContentItems(data.id),
    };
  }

  /**
   * Returns a function and sends nothing yet. Both it and the inner one must stay lazy, since
   * create calls this for each item, and fetching at once would set off requests for related items
   * of related items.
   */
  createRelatedContentItems(korvelHowToContentItemId: string) {
    return async (): Promise<KorvelHowToContentItem[]> => {
      const result = await this.source.client.query({
        query: RelatedKorvelHowToContentItemsQuery,
        variables: { input: { korvelHowToContentItemId } },
        context: languageContext(this.source.preferredLanguages),
      });
      // An incomplete related entry is skipped and the rest are kept in order. The items get the
      // device of the original call, as the answer has none.
      return requireField(result, 'relatedKorvelHowToContentItems')
        .filter(isComplete)
        .map((entry) => this.create(entry));
    };
  }
}

export class KorvelTroubleshootingContentItemFactory {
  constructor(private readonly source: ItemSource) {}

  create(data: Entry): KorvelTroubleshootingContentItem {
    return {
      type: 'KorvelTroubleshootingContentItem',
      ...commonFields(data, this.source.device),
      // The arrow function keeps hold of this factory, so the function still works when it is
      // taken off the item and called alone.
      relatedContentItems: () => this.relatedTo(data.id),
    };
  }

  /**
   * Differs from its how-to counterpart in form only: it does the request directly, and create
   * wraps it in a function to delay it.
   */
  private async relatedTo(
    korvelTroubleshootingContentItemId: string,
  ): Promise<KorvelTroubleshootingContentItem[]> {
    const result = await this.source.client.query({
      query: RelatedKorvelTroubleshootingContentItemsQuery,
      variables: { input: { korvelTroubleshootingContentItemId } },
      context: languageContext(this.source.preferredLanguages),
    });
    return requireField(result, 'relatedKorvelTroubleshootingContentItems')
      .filter(isComplete)
      .map((entry) => this.create(entry));
  }
}
