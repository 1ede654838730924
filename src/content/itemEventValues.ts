import type { ContentItem } from '@/config/contentItem';
import { contentCategoryName } from './categories/ContentCategory';
import type { ItemEventValues } from './contentEvents';

/** What every event tells of an item; as one that isn't trending. */
export const itemEventValues = (item: ContentItem): ItemEventValues => ({
  title: item.title,
  category: contentCategoryName(item.category),
  subCategory: item.subCategory,
  brand: item.device.brand,
  model: item.device.model,
  contentProviderId: item.contentProvider.id,
  trendingContent: false,
  isKestavo: item.isKestavo,
});
