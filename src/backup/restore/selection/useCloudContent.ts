import { useEffect, useState } from 'react';
import type { Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { BackupSdk } from '@/platform/backupSdk';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { addAndroidRestoreContentListener, amountOf, getUsageForDataType } from '../../sdkEvents';

export interface Amounts {
  count: number;
  size: number;
}

const scanDelay = 2000;

/** An iPhone's SDK is cleared of the last restore; one that still runs is left alone. */
async function stopIdleRestore(isShown: () => boolean): Promise<void> {
  const busy = await Promise.all([BackupSdk.isRestoreInProgress(), BackupSdk.isRestorePaused()]);
  if (isShown() && !busy.some(Boolean)) await BackupSdk.stopRestore();
}

/** What the cloud has to restore, in the tenant's order. */
export function useCloudContent() {
  const [amounts, setAmounts] = useState<Partial<Record<Category, Partial<Amounts>>>>({});
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    let isShown = true;
    const learn = (category: Category, news: Partial<Amounts>) =>
      setAmounts((known) => ({ ...known, [category]: { ...known[category], ...news } }));

    function askEach(): void {
      stopIdleRestore(() => isShown).catch(ignore);
      for (const category of whiteLabelConfiguration.extrasRestoreCategoriesEnabled) {
        BackupSdk.getCloudDataCount(category).then(
          (count) => learn(category, { count: amountOf(count) }),
          ignore,
        );
        getUsageForDataType(category).then((size) => {
          learn(category, { size: amountOf(size) });
          setLoading(false);
        }, ignore);
      }
    }

    const subscription = addAndroidRestoreContentListener(({ content }) => {
      for (const { dataType, pendingCount, pendingSize } of content) {
        learn(dataType, { count: amountOf(pendingCount), size: amountOf(pendingSize) });
      }
      setLoading(false);
    });
    const timer = setTimeout(
      isAndroid ? () => BackupSdk.startRestoreScan().catch(ignore) : askEach,
      scanDelay,
    );
    return () => {
      isShown = false;
      clearTimeout(timer);
      subscription?.remove();
    };
  }, []);

  const entries = whiteLabelConfiguration.extrasRestoreCategoriesEnabled.map((dataType) => ({
    dataType,
    count: amounts[dataType]?.count ?? 0,
    size: amounts[dataType]?.size ?? 0,
  }));
  return { entries, loading };
}
