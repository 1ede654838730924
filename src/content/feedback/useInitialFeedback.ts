import { useCallback, useState } from 'react';
import type { ContentDevice } from '@/config/contentItem';
import { useContentApi } from '../contentApi';
import { storeFeedbackId } from './ratedItems';
import { Sentiment } from './Sentiment';

export interface ContentItemFeedback {
  id: string;
  contentItemId: string;
  device: ContentDevice;
}

export type InitialFeedbackState =
  | { type: 'InProgress' }
  | { type: 'Success'; contentItemFeedback: ContentItemFeedback }
  | { type: 'Failure' };

interface Rating {
  sentiment: Sentiment;
  contentItemId: string;
  device: ContentDevice;
}

const inProgress: InitialFeedbackState = { type: 'InProgress' };

/**
 * Sends a thumbs up or down. `submit` changes only with the content client and never rejects: it resolves with the
 * recorded feedback, or with nothing when the rating failed or there is no client.
 */
export function useInitialFeedback() {
  const api = useContentApi();
  const [state, setState] = useState<InitialFeedbackState>(inProgress);

  const submit = useCallback(
    async ({ sentiment, contentItemId, device }: Rating): Promise<ContentItemFeedback | undefined> => {
      setState(inProgress);
      if (!api) return undefined;
      try {
        const { id } = await api
          .express(sentiment === Sentiment.POSITIVE ? 'POSITIVE' : 'NEGATIVE')
          .toward({ contentItemId, device: { brand: device.brand, model: device.model } });
        void storeFeedbackId(contentItemId);
        const contentItemFeedback = { id, contentItemId, device };
        setState({ type: 'Success', contentItemFeedback });
        return contentItemFeedback;
      } catch {
        setState({ type: 'Failure' });
        return undefined;
      }
    },
    [api],
  );

  return { submit, state };
}
