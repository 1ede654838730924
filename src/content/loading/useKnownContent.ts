import { useEffect, useState } from 'react';
import type { ContentDevice } from '@/config/contentItem';
import type { StorageKey } from '@/config/storageKeys';
import { operatingSystem } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { hasFields, isListOf } from '@/services/helpers/json';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import type { ContentLists } from './loadContentItems';
import { isItem, withCurrentPictures } from './trendingCache';
import type { ContentItemsLoadState } from './useContentItems';

const isLists = hasFields<ContentLists>({
  lifestyleContentItems: isListOf(isItem),
  trendingLifestyleContentItems: isListOf(isItem),
  manualContentItems: isListOf(isItem),
  videoContentItems: isListOf(isItem),
  trendingVideoContentItems: isListOf(isItem),
  howToContentItems: isListOf(isItem),
  troubleshootingContentItems: isListOf(isItem),
});

/** While a device's content loads, what there was at its last opening stands in for it. */
export function useKnownContent(
  { brand, model }: ContentDevice,
  content: ContentItemsLoadState,
): ContentItemsLoadState {
  const key: StorageKey = `known-content-${operatingSystem}-${brand}-${model}`;
  const [known, setKnown] = useState<{ key: string; lists: ContentLists | null }>();
  useEffect(() => {
    let isCurrent = true;
    const keep = (lists: ContentLists | null) => isCurrent && setKnown({ key, lists });
    getJson(key, isLists, null).then(keep, () => keep(null));
    return () => {
      isCurrent = false;
    };
  }, [key]);

  useEffect(() => {
    if (content.type !== 'Success') return;
    const { type, ...lists } = content;
    storeValue(key, JSON.stringify(lists)).catch(ignore);
  }, [key, content]);

  if (content.type !== 'InProgress' || known?.key !== key || !known.lists) return content;
  return {
    type: 'Success',
    ...known.lists,
    trendingLifestyleContentItems: known.lists.trendingLifestyleContentItems.map(withCurrentPictures),
    trendingVideoContentItems: known.lists.trendingVideoContentItems.map(withCurrentPictures),
  };
}
