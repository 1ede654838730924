/*
 * Decides what can be said about pending content before a backup. Sizes come from one query to the
 * SDK and from its size events, the enabled categories from the permissions code, and both end in
 * state that the checks at the bottom read in order. A time limit stops the wait for either of
 * them.
 */
import { useCallback, useState } from 'react';
import type { Category } from '@/config/backupCategories';
import { BackupSdk, type SizeRecord } from '@/platform/backupSdk';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { useHasElapsed } from '@/services/helpers/useTimeout';
import { useFrontEffect } from '@/ui/navigation/useFrontEffect';
import type { DeltaState } from '../backupSlice';
import { getBackupEnabledCategories, isMediaCategory } from '../permissions/categories';
import { addSizeEventListener, isWaiting } from '../sdkEvents';
import { logFailure } from './logFailure';
import { useAndroidStoragePermission } from './useAndroidStoragePermission';

/** An SDK that hasn't counted by then must not keep the user from a backup. */
const longestCount = 10_000;

/** Whether content waits, as the sizes tell it, in what the user has selected and the app may read. */
export function useDeltaState(): DeltaState {
  const [sizes, setSizes] = useState<SizeRecord[]>([]);
  const [categories, setEnabledCategories] = useState<Category[]>();
  const { hasMediaRelatedPermissionGranted } = useAndroidStoragePermission(categories);
  const isLate = useHasElapsed(longestCount);

  const learn = useCallback((records: SizeRecord[] | null) => {
    // An empty or missing answer keeps the earlier sizes, so an empty `sizes` means that nothing
    // has been counted yet.
    if (records?.length) setSizes(records);
  }, []);
  useSubscription(addSizeEventListener, learn);
  useFrontEffect(
    useCallback(() => {
      BackupSdk.getContentAvailableForBackup().then(learn, ignore);
      getBackupEnabledCategories().then(
        setEnabledCategories,
        logFailure('Error while checking getBackupEnabledCategories in progress '),
      );
    }, [learn]),
  );

  // Once late, unknown categories no longer hold up the result: they pass the next two checks, and
  // the sizes alone decide.
  if (!categories && !isLate) return 'checking';
  if (categories?.length === 0) return 'disabled';
  // One enabled media category is enough to ask for the permission, whatever the sizes say.
  if (!hasMediaRelatedPermissionGranted && categories?.some(isMediaCategory)) return 'missing_permission';
  if (sizes.length > 0) return sizes.some(isWaiting) ? 'present' : 'absent';
  // With no count after the limit, content is assumed, so a backup can still be offered.
  return isLate ? 'present' : 'checking';
}
