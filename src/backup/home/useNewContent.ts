/*
 * Takes the slice out of 'complete' when the SDK has content waiting again. The same check serves
 * two sources: size events as they arrive, and a query made through useFrontEffect.
 */
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { BackupSdk, type SizeRecord } from '@/platform/backupSdk';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import type { AppState } from '@/services/store/appState';
import { useFrontEffect } from '@/ui/navigation/useFrontEffect';
import { BackupActionType } from '../backupSlice';
import { addSizeEventListener, isWaiting } from '../sdkEvents';

/** "All selected content is backed up." ends with a new photo, or with one more category selected. */
export function useNewContent(): void {
  const store = useStore<AppState>();
  const look = useCallback(
    (records: SizeRecord[] | null) => {
      // The state is read from the store at this moment, not from a render, so a report that comes
      // during a run changes nothing. Null records fail the first condition.
      if (records?.some(isWaiting) && store.getState().backup.currentState === 'complete') {
        store.dispatch({ type: BackupActionType.ReconcileComplete, payload: 'present' });
      }
    },
    [store],
  );
  // Both uses share the memoized callback, which changes only with the store, so the query isn't
  // set up anew at each render.
  useSubscription(addSizeEventListener, look);
  useFrontEffect(useCallback(() => void BackupSdk.getContentAvailableForBackup().then(look, ignore), [look]));
}
