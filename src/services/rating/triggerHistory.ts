import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue } from '../storage/storedValues';

const key = storageKeys.ratingTriggerHistory;

let lastChange: Promise<void> = Promise.resolve();

/** Changes wait for each other, so that none overwrites another one's addition. */
function inTurn(change: () => Promise<void>): Promise<void> {
  const result = lastChange.then(change);
  lastChange = result.catch(() => undefined);
  return result;
}

/** The moments that have already asked for a rating this month. */
export const triggerHistory = {
  async getTriggerHistory(): Promise<Set<string>> {
    return new Set(JSON.parse((await getValue(key)) ?? '[]'));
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
