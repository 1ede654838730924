/*
 * Stores trending lists as JSON with the time of writing, under one key for each list kind,
 * platform, brand and model. A read checks the shape and age of the entry, then points its
 * pictures at the current installation's addresses. An entry that is missing, damaged or too old
 * comes back as null, which tells the caller to pick anew.
 */
import type { ContentDevice, TrendingContentItem } from '@/config/contentItem';
import type { StorageKey } from '@/config/storageKeys';
import { ageOf } from '@/services/helpers/ageOf';
import { hasFields, isListOf, isString } from '@/services/helpers/json';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import { currentAddressOf } from './trendingImages';

interface Model {
  device: ContentDevice;
  platform: string;
}

type ListOfModel = Model & { contentItems: TrendingContentItem[] };

/**
 * Null means that nothing usable is cached; an empty array is a valid cached answer.
 */
export interface TrendingContentItemCacheGateway {
  getCachedTrendingLifestyleContentItems(model: Model): Promise<TrendingContentItem[] | null>;
  getCachedTrendingVideoContentItems(model: Model): Promise<TrendingContentItem[] | null>;
  cacheTrendingLifestyleContentItems(list: ListOfModel): Promise<void>;
  cacheTrendingVideoContentItems(list: ListOfModel): Promise<void>;
}

interface TrendingContentItemCacheEntry {
  timestamp: string;
  contentItems: TrendingContentItem[];
}

const WEEK = 7 * 24 * 60 * 60 * 1000;

/**
 * For example "android-Orbelin-Nova 9". The deviceName isn't part of it, so devices of the same
 * model share an entry. A changed format would leave earlier entries unread.
 */
const nameOf = ({ platform, device }: Model) => `${platform}-${device.brand}-${device.model}`;
const lifestyleKeyFor = (model: Model): StorageKey =>
  `trending-linked-lifestyle-content-items-${nameOf(model)}`;
const videoKeyFor = (model: Model): StorageKey => `trending-linked-video-content-items-${nameOf(model)}`;

/**
 * Checks id and title alone; the other fields are taken as they were stored.
 */
const isItem = (value: unknown): value is TrendingContentItem =>
  hasFields({ id: isString, title: isString })(value);
const isEntry = hasFields<TrendingContentItemCacheEntry>({
  timestamp: isString,
  contentItems: isListOf(isItem),
});

const createCacheEntry = (contentItems: TrendingContentItem[]): TrendingContentItemCacheEntry => ({
  timestamp: new Date().toISOString(),
  contentItems,
});

/**
 * Leaves the stored entry as it is: the addresses are worked out at each read, in a copy of the
 * item.
 */
function withCurrentPictures(item: TrendingContentItem): TrendingContentItem {
  if (!item.image) return item;
  const { url, fallbackUrl } = item.image;
  return { ...item, image: { url: currentAddressOf(url), fallbackUrl: currentAddressOf(fallbackUrl) } };
}

/**
 * The age must be below a week: 167 hours passes, 168 doesn't. Both a failed read and an error in
 * the mapping end as null.
 */
const getCachedTrendingContentItems = (key: string): Promise<TrendingContentItem[] | null> =>
  getJson(key, isEntry, null)
    .then((entry) =>
      entry && ageOf(Date.parse(entry.timestamp)) < WEEK ? entry.contentItems.map(withCurrentPictures) : null,
    )
    .catch(() => null);

/** Keeps what is trending for a device model, with its pictures, the same for a week. */
export class AsyncStorageTrendingContentItemCacheGatewayImpl implements TrendingContentItemCacheGateway {
  getCachedTrendingLifestyleContentItems(model: Model) {
    return getCachedTrendingContentItems(lifestyleKeyFor(model));
  }

  getCachedTrendingVideoContentItems(model: Model) {
    return getCachedTrendingContentItems(videoKeyFor(model));
  }

  /**
   * Replaces the whole entry with a new timestamp, so writing begins the week again, while reading
   * doesn't. A failed write rejects, and the caller has to handle that.
   */
  cacheTrendingLifestyleContentItems(list: ListOfModel) {
    return storeValue(lifestyleKeyFor(list), JSON.stringify(createCacheEntry(list.contentItems)));
  }

  cacheTrendingVideoContentItems(list: ListOfModel) {
    return storeValue(videoKeyFor(list), JSON.stringify(createCacheEntry(list.contentItems)));
  }
}
