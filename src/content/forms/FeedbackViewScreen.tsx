import { useCallback, useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { CloseFeedback } from '@/HomeDeviceInventory/actions';
import { analytics } from '@/services/analytics/analytics';
import { useAppDispatch } from '@/services/appStore';
import { ContentFeedbackSubmittedEvent, TrendingContentFeedbackSubmittedEvent } from '../contentEvents';
import { itemEventValues } from '../itemEventValues';
import { Sentiment } from '../Sentiment';
import { useInitialFeedback } from '../useInitialFeedback';
import { FeedbackView } from './FeedbackView';
import { useAdditionalFeedback } from './useAdditionalFeedback';
import { useCloseOnce } from './useCloseOnce';
import { useContentForm } from './useContentForm';

const initialCategorySelection = { OUTDATED: false, INACCURATE: false, IRRELEVANT: false, OTHER: false };

/** Records a thumbs down as it opens, and then asks why. */
export function FeedbackViewScreen({ route, navigation }: ScreenProps<'FeedbackViewScreen'>) {
  const { contentItem, isTrending, onFeedbackDismissed } = route.params;
  const dispatch = useAppDispatch();
  const close = useCloseOnce();
  const form = useContentForm({ initialCategorySelection });
  const addFeedback = useAdditionalFeedback();
  const { submit, state } = useInitialFeedback();
  const [isRecording, setRecording] = useState(true);

  const recordRating = useCallback(async () => {
    setRecording(true);
    const { id: contentItemId, device } = contentItem;
    const feedback = await submit({ sentiment: Sentiment.NEGATIVE, contentItemId, device });
    setRecording(false);
    return feedback !== undefined;
  }, [submit, contentItem]);
  useEffect(() => {
    void recordRating();
  }, [recordRating]);

  // Also the system's way back comes by here.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        dispatch(CloseFeedback());
        onFeedbackDismissed?.();
      }),
    [navigation, dispatch, onFeedbackDismissed],
  );

  function submitReasons() {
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
      form={form}
      loading={isRecording}
      ensureRating={async () => state.type === 'Success' || recordRating()}
      onSubmitPress={submitReasons}
      onClosePress={close}
    />
  );
}
