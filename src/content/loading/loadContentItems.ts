/*
 * Gathers everything a device's content screen lists. Cached trending items and pictures are read
 * side by side first, then the lists are fetched. Where the cache has no trending list, one is
 * picked from the fetched items, given pictures and written back for next time.
 */
import type { ContentItem, TrendingContentItem, TrendingContentItemImage } from '@/config/contentItem';
import { ignore } from '@/services/helpers/ignore';
import { type ContentListsRequest, fetchContentLists } from '../fetchContentLists';
import type { TrendingContentItemCacheGateway } from './trendingCache';
import type { TrendingContentItemImageGateway } from './trendingImages';

export interface ContentLoad extends ContentListsRequest {
  imageGateway: TrendingContentItemImageGateway;
  cacheGateway: TrendingContentItemCacheGateway;
}

export interface ContentLists {
  lifestyleContentItems: ContentItem[];
  trendingLifestyleContentItems: TrendingContentItem[];
  manualContentItems: ContentItem[];
  videoContentItems: ContentItem[];
  trendingVideoContentItems: TrendingContentItem[];
  howToContentItems: ContentItem[];
  troubleshootingContentItems: ContentItem[];
}

export async function loadContentItems(load: ContentLoad): Promise<ContentLists> {
  const { imageGateway, cacheGateway, device, platform, api } = load;
  // A failed cache read counts as a miss, whereas a rejection from the image gateway fails the
  // whole load. Asking for images twice gives videos and lifestyle items separate random starts.
  const [cachedVideos, cachedLifestyle, videoImages, lifestyleImages] = await Promise.all([
    cacheGateway.getCachedTrendingVideoContentItems({ device, platform }).catch(() => null),
    cacheGateway.getCachedTrendingLifestyleContentItems({ device, platform }).catch(() => null),
    imageGateway.getTrendingContentItemImages(),
    imageGateway.getTrendingContentItemImages(),
  ]);

  const { lifestyle, manuals, videos, howTo, troubleshooting } = await fetchContentLists(load);

  function pickTrending(
    items: ContentItem[],
    images: TrendingContentItemImage[],
    cache: 'cacheTrendingVideoContentItems' | 'cacheTrendingLifestyleContentItems',
  ): TrendingContentItem[] {
    // Pictures repeat when the items outnumber them: with 6 images, the item at index 6 gets
    // images[0] again. An empty selection passes the check below and is cached too.
    const contentItems = items
      .filter(({ isTrending }) => isTrending)
      .map(
        (item, index): TrendingContentItem =>
          images.length > 0 ? { ...item, image: images[index % images.length] } : item,
      );
    // What is cached stays for a week: so only what the server has said, and only with pictures.
    if (api && contentItems.every(({ image }) => image))
      cacheGateway[cache]({ contentItems, device, platform }).catch(ignore);
    return contentItems;
  }

  // Only null from the cache leads to a new pick, so a cached empty list stands. A hit doesn't
  // rewrite the entry, and its week runs on from the first write.
  return {
    lifestyleContentItems: lifestyle,
    manualContentItems: manuals,
    videoContentItems: videos,
    howToContentItems: howTo,
    troubleshootingContentItems: troubleshooting,
    trendingVideoContentItems:
      cachedVideos ?? pickTrending(videos, videoImages, 'cacheTrendingVideoContentItems'),
    trendingLifestyleContentItems:
      cachedLifestyle ?? pickTrending(lifestyle, lifestyleImages, 'cacheTrendingLifestyleContentItems'),
  };
}
