/*
 * Gives a list of outside content its press handlers and the overlays it must draw over itself. A
 * press hands the item to the linked item load; once that reports it as loading, the redirect
 * snackbar shows, and dismissing the snackbar opens the item and clears the load. Thumbs, content
 * requests and filter edits clear the load, so no redirect follows them, and so does losing focus.
 * Thumbs up also raises a thank-you modal, which a stored first-time flag retires.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { ContentDevice, ContentItem } from '@/config/contentItem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { storeValue } from '@/services/storage/storedValues';
import {
  ContentItemTappedEvent,
  ContentRequestButtonTappedEvent,
  ContentSentimentExpressedEvent,
  TrendingContentItemTappedEvent,
  TrendingContentSentimentExpressedEvent,
} from '../contentEvents';
import { FeedbackThankYouModal } from '../feedback/FeedbackThankYouModal';
import { Sentiment } from '../feedback/Sentiment';
import { useInitialFeedback } from '../feedback/useInitialFeedback';
import { itemEventValues } from '../itemEventValues';
import { openLinkedItem } from '../openLinkedItem';
import { ContentRedirectSnackbar } from '../overlays/ContentRedirectSnackbar';
import { FIRST_TIME_PREF, useContentSdkFirstTimePrefAsyncStorage } from '../overlays/firstTimeFlags';
import { useLinkedContentItemLoad } from './useLinkedContentItemLoad';

export interface LinkedListActions {
  onContentItemPress: (item: ContentItem) => void;
  onContentItemThumbsUp: (item: ContentItem) => void;
  onContentItemThumbsDown: (item: ContentItem) => void;
  onRequestContentPress: () => void;
  onEditFilter: () => void;
}

/**
 * An item without isTrending is reported as an ordinary one. The sentiment goes out by its key,
 * such as 'POSITIVE', not by the value that submit gets.
 */
function trackSentiment(item: ContentItem, sentiment: keyof typeof Sentiment) {
  const event = item.isTrending ? TrendingContentSentimentExpressedEvent : ContentSentimentExpressedEvent;
  analytics.trackEvent(event({ ...itemEventValues(item), sentiment }));
}

/** What all lists of outside content do on a press, and what they draw over themselves. */
export function useLinkedList(device: ContentDevice, opening?: { knowsPdfs: boolean }) {
  const navigation = useAppNavigation();
  const { submit } = useInitialFeedback();
  const thanks = useFirstThanks();
  const {
    loadingLinkedContentItem: loading,
    loadLinkedContentItem,
    abortLoadingLinkedContentItem: abort,
  } = useLinkedContentItemLoad();
  // Whoever has gone to another tab must not be pulled back.
  useFocusEffect(useCallback(() => abort, [abort]));

  const actions: LinkedListActions = {
    onContentItemPress(item) {
      // Pressing the same item object again keeps the request that is already running, while
      // another item replaces it. The event below is tracked for each press either way.
      loadLinkedContentItem(item);
      const event = item.isTrending ? TrendingContentItemTappedEvent : ContentItemTappedEvent;
      analytics.trackEvent(event({ ...itemEventValues(item), from: 'Card' }));
    },
    onContentItemThumbsUp(item) {
      abort();
      thanks.show();
      // Not awaited, so the thanks and the tracking don't depend on how the submission ends.
      void submit({ sentiment: Sentiment.POSITIVE, contentItemId: item.id, device: item.device });
      trackSentiment(item, 'POSITIVE');
    },
    onContentItemThumbsDown(item) {
      abort();
      navigation.navigate('FeedbackViewScreen', { contentItem: item, isTrending: item.isTrending ?? false });
      trackSentiment(item, 'NEGATIVE');
    },
    onRequestContentPress() {
      abort();
      navigation.navigate('ContentRequestViewScreen', { device });
      analytics.trackEvent(ContentRequestButtonTappedEvent({ ...device, from: 'Card' }));
    },
    onEditFilter: abort,
  };

  // Runs when the snackbar is dismissed. The abort afterwards sets loading back to null, which
  // hides the snackbar and keeps a second dismissal from opening the item again.
  function endRedirect() {
    if (loading) openLinkedItem(navigation, loading, opening);
    abort();
  }

  const overlays = (
    <>
      <ContentRedirectSnackbar
        visible={!!loading}
        displayURL={loading?.cosmeticUrl ?? ''}
        onDismiss={endRedirect}
      />
      {thanks.modal}
    </>
  );
  return { actions, overlays };
}

/** Thanks for thumbs up, until the user has dismissed that once. */
function useFirstThanks() {
  const { isFirstTimeSentimentExpressed, setFirstTimeSentimentExpressed } =
    useContentSdkFirstTimePrefAsyncStorage();
  const [isVisible, setVisible] = useState(false);

  // isVisible stays true after this; the modal goes because the flag takes it out of the tree. The
  // state covers the running app, the stored value later starts, and a failed write is ignored.
  function dismiss() {
    setFirstTimeSentimentExpressed(true);
    storeValue(FIRST_TIME_PREF, 'true').catch(ignore);
  }

  return {
    show: () => setVisible(true),
    modal: !isFirstTimeSentimentExpressed && (
      <FeedbackThankYouModal visible={isVisible} sentiment={Sentiment.POSITIVE} onDismiss={dismiss} />
    ),
  };
}
