/*
 * Gathers how much the cloud holds per category and hands it to the screen as entries with a load
 * status. On Android one scan is started and the listener brings the amounts; elsewhere each
 * category is asked for its count and its size separately. Both ways merge into the same state,
 * and the first size or scan report ends the loading. A time limit turns a silent load into a
 * failure.
 */
import { useEffect, useRef, useState } from 'react';
import type { Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { BackupSdk } from '@/platform/backupSdk';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { useTimeout } from '@/services/helpers/useTimeout';
import { addAndroidRestoreContentListener, amountOf, getUsageForDataType } from '../../sdkEvents';

export interface Amounts {
  count: number;
  size: number;
}

type Status = 'loading' | 'loaded' | 'failed';

const scanDelay = 2000;
const timeLimit = 30_000;

/** An iPhone's SDK is cleared of the last restore; one that still runs is left alone. */
async function stopIdleRestore(isShown: { current: boolean }): Promise<void> {
  const busy = await Promise.all([BackupSdk.isRestoreInProgress(), BackupSdk.isRestorePaused()]);
  if (isShown.current && !busy.some(Boolean)) await BackupSdk.stopRestore();
}

/** What the cloud has to restore, in the tenant's order. */
export function useCloudContent() {
  const [amounts, setAmounts] = useState<Partial<Record<Category, Partial<Amounts>>>>({});
  const [status, setStatus] = useState<Status>('loading');
  const isShown = useRef(true);
  useEffect(() => {
    // Set again here, since an effect that runs anew after its clean-up would otherwise find
    // false.
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  // Merges into what is known, so a count and a size that arrive apart, in either order, don't
  // erase each other.
  const learn = (category: Category, news: Partial<Amounts>) =>
    setAmounts((known) => ({ ...known, [category]: { ...known[category], ...news } }));
  // Works only while loading: once one size has come, a later rejection or the time limit changes
  // nothing.
  const fail = () => setStatus((known) => (known === 'loading' ? 'failed' : known));

  function askEach(): void {
    stopIdleRestore(isShown).catch(ignore);
    for (const category of whiteLabelConfiguration.extrasRestoreCategoriesEnabled) {
      BackupSdk.getCloudDataCount(category).then(
        (count) => learn(category, { count: amountOf(count) }),
        ignore,
      );
      getUsageForDataType(category).then((size) => {
        learn(category, { size: amountOf(size) });
        setStatus('loaded');
      }, fail);
    }
  }
  const ask = () => (isAndroid ? void BackupSdk.startRestoreScan().catch(fail) : askEach());

  useSubscription(addAndroidRestoreContentListener, ({ content }) => {
    for (const { dataType, pendingCount, pendingSize } of content) {
      learn(dataType, { count: amountOf(pendingCount), size: amountOf(pendingSize) });
    }
    setStatus('loaded');
  });
  useTimeout(true, scanDelay, ask);
  useTimeout(status === 'loading', timeLimit, fail);

  function retry(): void {
    // Must come before the question, as `fail` has no effect in another status. Amounts already
    // learnt stay.
    setStatus('loading');
    ask();
  }

  const entries = whiteLabelConfiguration.extrasRestoreCategoriesEnabled.map((dataType) => ({
    dataType,
    count: amounts[dataType]?.count ?? 0,
    size: amounts[dataType]?.size ?? 0,
  }));
  return { entries, status, retry };
}
