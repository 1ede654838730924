/*
 * Fetches linked items of a single kind for a device: lists of lifestyle, manual and video items,
 * and one tutorial. The lists go through the shared list handling after each entry's sub-category
 * has been copied to the name that itemsOf reads. The tutorial is a single entry that may be
 * absent, so it has its own query and its own rules for telling absence from failure.
 */
import { failureOf } from '../client/ContentClient';
import { languageContext } from '../client/preferredLanguages';
import type { Device, LinkedTutorialContentItem, TutorialDevice } from '../items/ContentItem';
import { commonFields, isComplete } from '../items/itemFields';
import { Gateway } from './Gateway';
import {
  LinkedLifestyleContentItemsQuery,
  LinkedManualContentItemsQuery,
  LinkedTutorialContentItemQuery,
  LinkedVideoContentItemsQuery,
} from './queries.graphql';

// In mixed lists each kind has its sub-category under a name of its own; these lists are read the same way.

export class NetworkLifestyleContentItemGatewayImpl extends Gateway {
  lifestyleContentItems(device: Device) {
    // Without the copied field, itemsOf would find no linkedLifestyleSubCategory and make each
    // sub-category 'UNKNOWN'. A null list becomes undefined through the optional call, which the
    // base class still treats as a failure.
    return this.items(LinkedLifestyleContentItemsQuery, { device }, (data) =>
      data.linkedLifestyleContentItems?.map((entry) => ({
        ...entry,
        linkedLifestyleSubCategory: entry.subCategory,
      })),
    );
  }
}

export class NetworkManualContentItemGatewayImpl extends Gateway {
  manualContentItems(device: Device) {
    return this.items(LinkedManualContentItemsQuery, { device }, (data) =>
      data.linkedManualContentItems?.map((entry) => ({
        ...entry,
        linkedManualSubCategory: entry.subCategory,
      })),
    );
  }
}

export class NetworkVideoContentItemGatewayImpl extends Gateway {
  videoContentItems(device: Device) {
    return this.items(LinkedVideoContentItemsQuery, { device }, (data) =>
      data.linkedVideoContentItems?.map((entry) => ({ ...entry, linkedVideoSubCategory: entry.subCategory })),
    );
  }
}

export class NetworkTutorialContentItemGatewayImpl extends Gateway {
  /** Null only when the server says without any error that it has none. */
  async tutorialContentItem(device: TutorialDevice): Promise<LinkedTutorialContentItem | null> {
    const result = await this.client.query({
      query: LinkedTutorialContentItemQuery,
      variables: { input: { device } },
      context: languageContext(),
    });
    // Undefined here means that no answer for the field arrived, while null is the server's own
    // answer. The checks below depend on that difference.
    const entry = result.data?.linkedTutorialContentItem;
    // A complete entry is returned even if errors came with it, as with the lists.
    if (entry && isComplete(entry))
      return { type: 'LinkedTutorialContentItem', ...commonFields(entry, device) };
    // This is reached with null, undefined or an incomplete entry. Null and an incomplete entry,
    // say one without a title, both count as no tutorial if there are no errors. Undefined, or
    // either of them with an error, goes on to the throw.
    if (entry !== undefined && !result.errors?.length) return null;
    throw failureOf(result);
  }
}
