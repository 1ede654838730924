import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { BackupSdk, type SizeRecord } from '@/platform/backupSdk';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import type { AppState } from '@/services/store/appState';
import { BackupActionType } from '../backupSlice';
import { addSizeEventListener, amountOf } from '../sdkEvents';

/** "All selected content is backed up." ends with a new photo, or with one more category selected. */
export function useNewContent(): void {
  const store = useStore<AppState>();
  const look = useCallback(
    (records: SizeRecord[] | null) => {
      const isWaiting = records?.some(({ enabled, pendingCount }) => enabled && amountOf(pendingCount) > 0);
      if (isWaiting && store.getState().backup.currentState === 'complete') {
        store.dispatch({ type: BackupActionType.ReconcileComplete, payload: 'present' });
      }
    },
    [store],
  );
  useSubscription(addSizeEventListener, look);
  useFocusEffect(useCallback(() => void BackupSdk.getContentAvailableForBackup().then(look, ignore), [look]));
}
