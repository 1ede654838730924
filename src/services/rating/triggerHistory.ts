import { storageKeys } from '@/config/storageKeys';
import { isListOf, isString } from '../helpers/json';
import { makeQueue } from '../helpers/queue';
import { getJson } from '../storage/storedJson';
import { storeValue } from '../storage/storedValues';

const key = storageKeys.TRIGGER_HISTORY;

/** Changes wait for each other, so that none overwrites another one's addition. */
const inTurn = makeQueue();

/** The moments that have already asked for a rating this month. */
export const triggerHistory = {
  async getTriggerHistory(): Promise<Set<string>> {
    return new Set(await getJson(key, isListOf(isString), []));
  },
  setTriggerHistory: (triggers: ReadonlySet<string>) => storeValue(key, JSON.stringify([...triggers])),
  addTrigger: (trigger: string) =>
    inTurn(async () => {
      const triggers = await triggerHistory.getTriggerHistory();
      await triggerHistory.setTriggerHistory(triggers.add(trigger));
    }),
  resetTriggerHistory: () => inTurn(() => storeValue(key, null)),
};

export type TriggerHistory = typeof triggerHistory;

export const useInAppPersistence = (): TriggerHistory => triggerHistory;
