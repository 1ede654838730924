/*
 * Leads the user out to a linked guide and asks afterwards whether it helped. A press starts
 * loading the item, and the redirect handler then marks it as visited and opens it. The marks are
 * merged into the items for the view, which reports the user's answer back. A positive answer is
 * sent at once, while any other is held until the user shares feedback or the prompt times out.
 * Loading is aborted whenever one of these steps ends or replaces it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { ContentItem } from '@/config/contentItem';
import { DefaultContentItemView } from '@/content/DefaultContentItemView';
import { useContentSdkFirstTimeDisclosureAsyncStorage } from '@/content/firstTimeFlags';
import { Sentiment } from '@/content/Sentiment';
import { useInitialFeedback } from '@/content/useInitialFeedback';
import { useLinkedContentItemLoad } from '@/content/useLinkedContentItemLoad';
import { localize } from '@/localization/localize';
import { useAppSelector } from '@/services/appStore';
import { isSharingFeedback } from '../selectors';
import { showInventoryToast } from '../showInventoryToast';

interface LinkedGuidesProps {
  title?: string;
  deviceName?: string;
  all: readonly ContentItem[];
  shown: readonly ContentItem[];
  onTap: (item: ContentItem) => void;
  onOpen: (item: ContentItem) => void;
  onShareFeedback: (item: ContentItem) => void;
}

const thanks = localize('LABEL')('Thanks for your feedback!');

/** Guides on other sites. Who comes back from one is asked whether it helped. */
export function LinkedGuides({
  title,
  deviceName,
  all,
  shown,
  onTap,
  onOpen,
  onShareFeedback,
}: LinkedGuidesProps) {
  const disclosure = useContentSdkFirstTimeDisclosureAsyncStorage();
  const { submit } = useInitialFeedback();
  const {
    loadingLinkedContentItem: loading,
    loadLinkedContentItem,
    abortLoadingLinkedContentItem: abort,
  } = useLinkedContentItemLoad();
  const [isFilterOpen, setFilterOpen] = useState(false);
  // Ids of the guides still waiting for an answer. They live as long as this component does.
  const [visited, setVisited] = useState<readonly string[]>([]);
  const [isPromptShown, setPromptShown] = useState(false);
  const [unhelpful, setUnhelpful] = useState<ContentItem>();
  const contentItems = useMemo(
    () => shown.map((item) => ({ ...item, userVisited: visited.includes(item.id) })),
    [shown, visited],
  );
  // `abort` is returned as the cleanup, so it runs when the screen loses focus and not when it
  // gains it.
  useFocusEffect(useCallback(() => abort, [abort]));

  const isSharing = useAppSelector(isSharingFeedback);
  // Reads the latest item and callback, while the effect below runs only when the flag changes.
  const share = useEffectEvent(() => unhelpful && onShareFeedback(unhelpful));
  useEffect(() => {
    if (isSharing) share();
  }, [isSharing]);

  const rate = (sentiment: Sentiment, { id, device }: ContentItem) =>
    void submit({ sentiment, contentItemId: id, device });

  function press(item: ContentItem) {
    // Such an item is neither loaded nor counted as a tap.
    if (item.isKestavo) return;
    loadLinkedContentItem(item);
    onTap(item);
  }

  // Marks the item before it opens, so that the question is there on return. Without a loading
  // item only the abort is left.
  function redirect() {
    if (loading) {
      setVisited([...visited, loading.id]);
      onOpen(loading);
    }
    abort();
  }

  function answer(sentiment: Sentiment, item: ContentItem) {
    abort();
    // A guide visited twice without an answer has its id in the list twice; the filter takes out
    // both.
    setVisited(visited.filter((id) => id !== item.id));
    if (sentiment === Sentiment.POSITIVE) {
      rate(sentiment, item);
      showInventoryToast(thanks);
    } else {
      // The item has to be remembered, because the prompt's timeout handler isn't told which guide
      // it was about.
      setUnhelpful(item);
      setPromptShown(true);
    }
  }

  function openFilter() {
    // Keeps a guide that is still loading from opening over the filter.
    abort();
    setFilterOpen(true);
  }

  return (
    <DefaultContentItemView
      {...disclosure}
      title={title}
      deviceName={deviceName}
      content={all}
      contentItems={contentItems}
      isFilterButtonVisible={all[0] !== undefined && all[0].type !== 'LinkedTroubleshootingContentItem'}
      onFilterPress={openFilter}
      isVisible={isFilterOpen}
      hideContentFilter={() => setFilterOpen(false)}
      onContentItemPress={press}
      loadingLinkedContentItem={loading}
      onContentRedirectSnackbarDismiss={redirect}
      onPressSentiment={answer}
      isFeedbackVisible={isPromptShown}
      setFeedbackVisibility={setPromptShown}
      onShareFeedbackTimeout={() => unhelpful && rate(Sentiment.NEGATIVE, unhelpful)}
    />
  );
}
