import { storageKeys } from '@/config/storageKeys';
import { ignore } from '@/services/helpers/ignore';
import { parseJson } from '@/services/helpers/json';
import { makeQueue } from '@/services/helpers/queue';
import { getValue, storeValue } from '@/services/storage/storedValues';

export const FEEDBACK_STORAGE_KEY = storageKeys.ratedContentItems;

const inTurn = makeQueue();

/** Remembers that the user has rated an item, so that nobody asks again. A damaged list is left as it is. */
export const storeFeedbackId = (contentItemId: string): Promise<void> =>
  inTurn(async () => {
    const rated = parseJson((await getValue(FEEDBACK_STORAGE_KEY)) || '[]', Array.isArray, null);
    if (rated) await storeValue(FEEDBACK_STORAGE_KEY, JSON.stringify([...rated, contentItemId]));
  }).catch(ignore);
