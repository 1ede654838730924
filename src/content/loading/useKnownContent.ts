/*
 * Keeps the last successful answer for each device in storage and shows it while a new load is
 * running or has failed. Both exported hooks pass the live state through useKnown, which reads the
 * stored answer, writes each new one and decides whether the stored one is needed. If it isn't, or
 * nothing is stored, the live state comes back unchanged.
 */
import { useEffect, useState } from 'react';
import type { ContentDevice, ContentItem } from '@/config/contentItem';
import type { StorageKey } from '@/config/storageKeys';
import { operatingSystem } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { type Guard, hasFields, isListOf } from '@/services/helpers/json';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import type { ContentLists } from './loadContentItems';
import { isItem, withCurrentPictures } from './trendingCache';
import type { ContentItemsLoadState } from './useContentItems';
import type { TutorialContentItemLoadState } from './useTutorialContentItem';

const isLists = hasFields<ContentLists>({
  lifestyleContentItems: isListOf(isItem),
  trendingLifestyleContentItems: isListOf(isItem),
  manualContentItems: isListOf(isItem),
  videoContentItems: isListOf(isItem),
  trendingVideoContentItems: isListOf(isItem),
  howToContentItems: isListOf(isItem),
  troubleshootingContentItems: isListOf(isItem),
});
const isTutorial = hasFields<{ tutorialContentItem: ContentItem }>({ tutorialContentItem: isItem });

/**
 * Includes the operating system and leaves out deviceName, so renaming a device keeps its known
 * content.
 */
const nameOf = ({ brand, model }: ContentDevice) => `${operatingSystem}-${brand}-${model}` as const;

/** While a device's content loads, and when it can't be had, what there was at its last opening stands in for it. */
export function useKnownContent(device: ContentDevice, latest: ContentItemsLoadState): ContentItemsLoadState {
  const known = useKnown(`known-content-${nameOf(device)}`, isLists, latest);
  if (!known) return latest;
  return {
    type: 'Success',
    ...known,
    trendingLifestyleContentItems: known.trendingLifestyleContentItems.map(withCurrentPictures),
    trendingVideoContentItems: known.trendingVideoContentItems.map(withCurrentPictures),
  };
}

/** The same for its self-help page. */
export function useKnownTutorial(
  device: ContentDevice,
  latest: TutorialContentItemLoadState,
): TutorialContentItemLoadState {
  const known = useKnown(`known-content-tutorial-${nameOf(device)}`, isTutorial, latest);
  return known ? { type: 'Success', ...known } : latest;
}

/** What was kept of the last answer, unless the latest is one. */
function useKnown<Answer extends object>(
  key: StorageKey,
  isAnswer: Guard<Answer>,
  latest: { type: string },
): Answer | undefined {
  // The key is kept beside the answer, so that an answer read for one device can't be shown for
  // another.
  const [known, setKnown] = useState<{ key: string; answer: Answer | null }>();
  useEffect(() => {
    // Set to false when the key changes or the component unmounts, so a slow read can't overwrite
    // the state of a newer one.
    let isCurrent = true;
    const keep = (answer: Answer | null) => isCurrent && setKnown({ key, answer });
    getJson(key, isAnswer, null).then(keep, () => keep(null));
    return () => {
      isCurrent = false;
    };
  }, [key, isAnswer]);

  // An answer here also includes NullResponse, which therefore isn't covered up by an older page.
  const hasAnswer = latest.type !== 'InProgress' && latest.type !== 'Failure';
  useEffect(() => {
    if (!hasAnswer) return;
    // An answer of another shape, such as NullResponse, stores null in place of the earlier
    // content.
    storeValue(key, isAnswer(latest) ? JSON.stringify(latest) : null).catch(ignore);
  }, [key, isAnswer, latest, hasAnswer]);

  // Until the read for the current key has finished, this gives undefined and the live state
  // shows.
  return hasAnswer || known?.key !== key ? undefined : (known.answer ?? undefined);
}
