/*
 * Opening the screen sends a negative rating straight away, and the form then gathers categories
 * and a comment to attach to it. The outcome of the rating lives in the state of
 * useInitialFeedback: ensureRating tries again unless that state is a success, and submitReasons
 * takes the recorded feedback from it. Leaving goes through goBack, so the beforeRemove listener
 * reports the dismissal for the close button and for a finished form alike.
 */
import { useCallback, useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { analytics } from '@/services/analytics/analytics';
import { ContentFeedbackSubmittedEvent, TrendingContentFeedbackSubmittedEvent } from '../contentEvents';
import { Sentiment } from '../feedback/Sentiment';
import { useInitialFeedback } from '../feedback/useInitialFeedback';
import { itemEventValues } from '../itemEventValues';
import { FeedbackView } from './FeedbackView';
import { useAdditionalFeedback } from './useAdditionalFeedback';
import { useCloseOnce } from './useCloseOnce';
import { useContentForm } from './useContentForm';

/**
 * The key order here is the order in which ticked categories are sent: ticking OTHER and then
 * OUTDATED still gives OUTDATED, OTHER.
 */
const initialCategorySelection = { OUTDATED: false, INACCURATE: false, IRRELEVANT: false, OTHER: false };

/** Records a thumbs down as it opens, and then asks why. */
export function FeedbackViewScreen({ route, navigation }: ScreenProps<'FeedbackViewScreen'>) {
  const { contentItem, isTrending, onFeedbackDismissed } = route.params;
  const close = useCloseOnce();
  const { toggleCategory, setComments, ...form } = useContentForm({ initialCategorySelection });
  const addFeedback = useAdditionalFeedback();
  const { submit, state } = useInitialFeedback();
  // Starts as true, so the first frame already shows loading, before the effect has sent the
  // rating.
  const [isRecording, setRecording] = useState(true);

  const recordRating = useCallback(async () => {
    setRecording(true);
    const { id: contentItemId, device } = contentItem;
    const feedback = await submit({ sentiment: Sentiment.NEGATIVE, contentItemId, device });
    setRecording(false);
    // An undefined result counts as a failed rating, and ensureRating hands that on as false.
    return feedback !== undefined;
  }, [submit, contentItem]);
  useEffect(() => {
    void recordRating();
  }, [recordRating]);

  // Also the system's way back comes by here.
  useEffect(
    () => navigation.addListener('beforeRemove', () => onFeedbackDismissed?.()),
    [navigation, onFeedbackDismissed],
  );

  function submitReasons() {
    // The reasons are attached to a recorded rating, so without one nothing is sent, tracked or
    // closed.
    if (state.type !== 'Success') return;
    const { selectedCategories: categories, comments } = form;
    addFeedback({ categories, comments, existingFeedback: state.contentItemFeedback });
    const event = isTrending ? TrendingContentFeedbackSubmittedEvent : ContentFeedbackSubmittedEvent;
    analytics.trackEvent(
      event({
        ...itemEventValues(contentItem),
        trendingContent: isTrending,
        reason: categories,
        comment: comments,
      }),
    );
    close();
  }

  return (
    <FeedbackView
      {...form}
      onCategoryToggle={toggleCategory}
      onCommentsChange={setComments}
      loading={isRecording}
      ensureRating={async () => state.type === 'Success' || recordRating()}
      onSubmitPress={submitReasons}
      onClosePress={close}
    />
  );
}
