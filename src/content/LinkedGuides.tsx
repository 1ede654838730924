/*
 * Runs the round trip of a linked guide: a press starts its load, the end of the snackbar marks it
 * as visited and opens it, and the mark goes to the list with the item. A positive answer is sent
 * at once; any other opens a prompt, which leads either to sharing more feedback or, on its
 * timeout, to a negative rating. Answering, opening the filter or leaving the screen aborts a load
 * that still runs.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import type { ContentItem } from '@/config/contentItem';
import { localize } from '@/localization/localize';
import { aboveSupportButton } from '@/ui/toasts/aboveTabBar';
import { toast } from '@/ui/toasts/toast';
import { Sentiment } from './feedback/Sentiment';
import { useInitialFeedback } from './feedback/useInitialFeedback';
import type { GuideFilter } from './guides/ContentFilter';
import { DefaultContentItemView } from './guides/DefaultContentItemView';
import { useLinkedContentItemLoad } from './lists/useLinkedContentItemLoad';
import { useContentSdkFirstTimeDisclosureAsyncStorage } from './overlays/firstTimeFlags';

interface LinkedGuidesProps {
  title?: string;
  deviceName?: string;
  all: readonly ContentItem[];
  shown: readonly ContentItem[];
  filter: GuideFilter;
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
  filter,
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
  const [visited, setVisited] = useState<readonly string[]>([]);
  const [isPromptShown, setPromptShown] = useState(false);
  // Held apart from the visited ids, because the item's id is already gone from there when the
  // prompt's callbacks, which name no item, need it.
  const [unhelpful, setUnhelpful] = useState<ContentItem>();
  const contentItems = useMemo(
    () => shown.map((item) => ({ ...item, userVisited: visited.includes(item.id) })),
    [shown, visited],
  );
  // Returns abort as the clean-up, so it runs on leaving the screen and not on entering it. It
  // must keep its identity between renders, or the clean-up would also run while the screen is in
  // focus.
  useFocusEffect(useCallback(() => abort, [abort]));

  const rate = (sentiment: Sentiment, { id, device }: ContentItem) =>
    void submit({ sentiment, contentItemId: id, device });

  function press(item: ContentItem) {
    // Such an item neither loads nor reports a tap.
    if (item.isKestavo) return;
    loadLinkedContentItem(item);
    onTap(item);
  }

  function redirect() {
    if (loading) {
      setVisited([...visited, loading.id]);
      onOpen(loading);
    }
    abort();
  }

  function answer(sentiment: Sentiment, item: ContentItem) {
    abort();
    // Removes each entry of the id, as a guide opened twice before an answer is listed twice: a,
    // b, a becomes b.
    setVisited(visited.filter((id) => id !== item.id));
    if (sentiment === Sentiment.POSITIVE) {
      rate(sentiment, item);
      toast.show({ type: 'success_toast', data: { message: thanks, toastOffset: aboveSupportButton } });
    } else {
      setUnhelpful(item);
      setPromptShown(true);
    }
  }

  function openFilter() {
    abort();
    setFilterOpen(true);
  }

  // The filter button goes by the first of all guides, not of the shown ones, so a filter that
  // matches nothing can't hide it.
  return (
    <DefaultContentItemView
      {...disclosure}
      title={title}
      deviceName={deviceName}
      content={all}
      contentItems={contentItems}
      filter={filter}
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
      onShareFeedbackPress={() => unhelpful && onShareFeedback(unhelpful)}
      onShareFeedbackTimeout={() => unhelpful && rate(Sentiment.NEGATIVE, unhelpful)}
    />
  );
}
