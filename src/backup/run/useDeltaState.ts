import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { Category } from '@/config/backupCategories';
import type { SizeRecord } from '@/platform/backupSdk';
import { useSubscription } from '@/services/helpers/useSubscription';
import type { DeltaState } from '../backupSlice';
import { getBackupEnabledCategories, isMediaCategory } from '../permissions/categories';
import { addSizeEventListener, amountOf } from '../sdkEvents';
import { logFailure } from './logFailure';
import { useAndroidStoragePermission } from './useAndroidStoragePermission';

function deltaOfSizes(records: SizeRecord[]): DeltaState {
  if (records.some(({ enabled, pendingCount }) => enabled && amountOf(pendingCount) > 0)) return 'present';
  return records.length > 0 ? 'absent' : 'checking';
}

function deltaOfCategories(categories: Category[], mayReadMedia: boolean): DeltaState {
  if (categories.length === 0) return 'disabled';
  return !mayReadMedia && categories.some(isMediaCategory) ? 'missing_permission' : 'present';
}

/** Whether content waits. The sizes decide only until the enabled categories are known. */
export function useDeltaState() {
  const [bySizes, setBySizes] = useState<DeltaState>('checking');
  const [categories, setEnabledCategories] = useState<Category[]>();
  const { hasMediaRelatedPermissionGranted } = useAndroidStoragePermission(categories);
  const setSizeEvents = useCallback(
    (records: SizeRecord[] | null) => setBySizes(deltaOfSizes(records ?? [])),
    [],
  );

  useSubscription(addSizeEventListener, setSizeEvents);

  useFocusEffect(
    useCallback(() => {
      getBackupEnabledCategories().then(
        setEnabledCategories,
        logFailure('Error while checking getBackupEnabledCategories in progress '),
      );
    }, []),
  );

  const deltaState = categories ? deltaOfCategories(categories, hasMediaRelatedPermissionGranted) : bySizes;
  return { deltaState, setSizeEvents };
}
