/*
 * Turns typed text into a search state. A long enough text is sent after a pause of one second,
 * and the answer is kept together with the edit it belongs to. The state is worked out on each
 * render by comparing that edit with the current one, so a change of text shows as in progress at
 * once and an outdated answer is not used.
 */
import { useEffect, useMemo, useState } from 'react';
import type { ContentDevice, ContentItem } from '@/config/contentItem';
import type { QuenbyContent } from '@/contentSdk/QuenbyContent';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatureLoading } from '@/services/features/useFeatureLoading';
import { isRecord } from '@/services/helpers/json';
import { askAfter } from '@/services/helpers/whenAnswered';
import { type ContentApi, contentSubject } from '../contentApi';
import { ContentSearchCompletedEvent, ContentSearchFailedEvent } from '../contentEvents';
import { parseContentItems } from '../loading/parseContentItem';
import { useSteadyDevice } from '../loading/useSteadyDevice';

export const MIN_CONTENT_SEARCH_LENGTH = 3;
const SEARCH_DEBOUNCE_DELAY = 1000;
export const BELOW_MINIMUM_SEARCH_QUERY_LENGTH = 'BELOW_MINIMUM_SEARCH_QUERY_LENGTH';

export type ContentSearchState =
  | { type: 'InProgress' }
  | { type: 'Success'; contentSearchResults: ContentItem[] }
  | { type: 'Failure'; reason: string; retry?: () => void };

interface ContentSearch {
  /** As typed. */
  searchTerm: string;
  /** Only the first one counts. */
  searchFilter?: QuenbyContent.SearchFilter;
  device: ContentDevice;
  platform: string;
  api?: ContentApi | null;
}

const inProgress: ContentSearchState = { type: 'InProgress' };
const tooShort: ContentSearchState = { type: 'Failure', reason: BELOW_MINIMUM_SEARCH_QUERY_LENGTH };
const noClient: ContentSearchState = { type: 'Failure', reason: 'NO_CONTENT_CLIENT' };

/** Searches a device's content whenever the typing pauses. */
export function useContentSearch({
  searchTerm,
  searchFilter,
  device,
  platform,
  api,
}: ContentSearch): ContentSearchState {
  const analytics = useAnalytics();
  const areFeaturesComing = useFeatureLoading().state === 'Loading';
  // Later values are ignored, so a filter written inline does not restart the search on each
  // render.
  const [filter] = useState(searchFilter);
  const text = searchTerm.trim().toLowerCase();
  const [attempt, setAttempt] = useState(0);
  // Each edit is a record of its own, so that a text that was changed and changed back is searched again.
  const edit = useMemo(() => ({ query: text, attempt }), [text, attempt]);
  const [answer, setAnswer] = useState<{ edit: typeof edit; state: ContentSearchState }>();
  const isLongEnough = text.length >= MIN_CONTENT_SEARCH_LENGTH;

  // The effect depends on this object, so a device that changed identity on each render would
  // restart the wait.
  const steadyDevice = useSteadyDevice(device);
  useEffect(() => {
    if (!isLongEnough || !api) return undefined;
    const { query } = edit;
    const { brand, model } = steadyDevice;
    // Returned as the effect's cleanup, which runs before a new edit starts its own wait.
    return askAfter(
      SEARCH_DEBOUNCE_DELAY,
      () => api.searchContentItems({ query, filter }).for(contentSubject(steadyDevice, platform)),
      (found) => {
        const results = parseContentItems(found, steadyDevice);
        analytics.trackEvent(
          ContentSearchCompletedEvent({
            searchQuery: query,
            searchFilter: filter?.korvelHowToContentItemSubCategory,
            totalItems: results.length,
            brand,
            model,
            containsKestavo: results.some(({ isKestavo }) => isKestavo),
          }),
        );
        setAnswer({ edit, state: { type: 'Success', contentSearchResults: results } });
      },
      (error: unknown) => {
        // Only the message of an error is kept, in JSON form with its quotes; a thrown value
        // without a message is serialized whole.
        const reason = JSON.stringify(isRecord(error) && 'message' in error ? error.message : error);
        analytics.trackEvent(ContentSearchFailedEvent({ searchQuery: query, reason, brand, model }));
        // A higher attempt makes a new edit of the same text, so the retry goes through the full
        // wait again. Calling one retry twice sets the same number and starts one search.
        setAnswer({ edit, state: { type: 'Failure', reason, retry: () => setAttempt(edit.attempt + 1) } });
      },
    );
  }, [isLongEnough, edit, api, filter, steadyDevice, platform, analytics]);

  // The length is checked first, so a short text is not reported as a missing client.
  if (!isLongEnough) return tooShort;
  // While the features load, the client may still arrive, so the search waits instead of failing.
  if (!api) return areFeaturesComing ? inProgress : noClient;
  return answer?.edit === edit ? answer.state : inProgress;
}
