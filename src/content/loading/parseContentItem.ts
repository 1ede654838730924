/*
 * Turns the content client's items into the records that the screens use, adding the category and
 * the device they belong to. Tutorials take a path of their own, which other code can also call
 * directly. For whole lists, null entries and unknown types drop out, so a result can be shorter
 * than its input.
 */
import type { ContentDevice, ContentItem } from '@/config/contentItem';
import type { QuenbyContent } from '@/contentSdk/QuenbyContent';
import { ContentCategory } from '../categories/ContentCategory';

/**
 * Serves twice: it gives each type its category, and its keys are the list of types that
 * parseContentItem accepts. The Record type demands an entry for every item type.
 */
const categoryByType: Record<ContentItem['type'], ContentItem['category']> = {
  KorvelHowToContentItem: ContentCategory.HOWTO,
  LinkedHowToContentItem: ContentCategory.HOWTO,
  KorvelTroubleshootingContentItem: ContentCategory.TROUBLESHOOTING,
  LinkedTroubleshootingContentItem: ContentCategory.TROUBLESHOOTING,
  LinkedLifestyleContentItem: ContentCategory.LIFESTYLE,
  LinkedManualContentItem: ContentCategory.MANUALS,
  LinkedVideoContentItem: ContentCategory.VIDEOS,
  LinkedTutorialContentItem: ContentCategory.TUTORIAL,
};

interface FoundItem {
  contentItem: QuenbyContent.ContentItem;
  device: ContentDevice;
}

/** The client's item as the screens want it; nothing for a kind that they don't know. */
export function parseContentItem({ contentItem, device }: FoundItem): ContentItem | undefined {
  // Looks at own keys only, so a type named like an inherited property, such as "toString", isn't
  // taken for a known one.
  if (!Object.hasOwn(categoryByType, contentItem.type)) return undefined;
  const { type, id, title, url, contentProvider } = contentItem;
  if (type === 'LinkedTutorialContentItem') return convertTutorialContentItem({ contentItem, device });
  // Optional fields are spread in only if the client's item has them; otherwise the key is absent
  // rather than undefined.
  return {
    type,
    category: categoryByType[type],
    id,
    title,
    url,
    contentProvider,
    ...('cosmeticUrl' in contentItem && { cosmeticUrl: contentItem.cosmeticUrl }),
    ...('subCategory' in contentItem && { subCategory: contentItem.subCategory }),
    ...('isTrending' in contentItem && { isTrending: contentItem.isTrending }),
    device,
    isKestavo: type === 'KorvelHowToContentItem' || type === 'KorvelTroubleshootingContentItem',
  };
}

/**
 * Unlike the general path, this copies three named device fields into a new record and passes on
 * no optional item fields.
 */
export const convertTutorialContentItem = ({
  contentItem: { id, url, title, contentProvider },
  device: { brand, model, deviceName },
}: FoundItem): ContentItem => ({
  type: 'LinkedTutorialContentItem',
  category: ContentCategory.TUTORIAL,
  id,
  url,
  title,
  contentProvider,
  device: { brand, model, deviceName },
  isKestavo: false,
});

/** A whole list, without the entries that can't be shown. */
export const parseContentItems = (
  items: readonly (QuenbyContent.ContentItem | null | undefined)[],
  device: ContentDevice,
): ContentItem[] =>
  items.flatMap((contentItem) => (contentItem && parseContentItem({ contentItem, device })) ?? []);
