/*
 * Sends categories and a comment as an addition to a rating that already exists, and reports a
 * failure by toast, as the call returns before the answer.
 */
import type { QuenbyContent } from '@/contentSdk/QuenbyContent';
import { useContentApi } from '../contentApi';
import type { ContentItemFeedback } from '../feedback/useInitialFeedback';
import { useSendingFailure } from './sendingFailure';

interface AdditionalFeedback {
  categories: QuenbyContent.ContentItemFeedbackCategory[];
  comments: string;
  existingFeedback: ContentItemFeedback;
}

/** Adds reasons and a comment to a rating. Nobody waits for it. */
export function useAdditionalFeedback() {
  const api = useContentApi();
  const tellFailure = useSendingFailure('useAdditionalFeedback');
  return ({ categories, comments, existingFeedback }: AdditionalFeedback): void => {
    // Only brand and model of the device go back out; the other fields of the feedback pass
    // through unchanged.
    const { brand, model } = existingFeedback.device;
    api
      ?.add({ categories, comments })
      .to({ ...existingFeedback, device: { brand, model } })
      .catch(tellFailure);
  };
}
