import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { BackupSdk } from '@/platform/backupSdk';
import { isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import type { AppState } from '@/services/store/appState';
import { BackupActionType } from '../backupSlice';
import { isRestoringContacts } from '../restore/contacts/contactsRun';
import { logFailure } from './logFailure';
import { useBackupProgress } from './useBackupProgress';
import { useDeltaState } from './useDeltaState';

/** Keeps the `backup` slice in step with the SDK while the backup home is mounted. Progress doesn't redraw its holder. */
export function useBackupManager() {
  const store = useStore<AppState>();
  const deltaState = useDeltaState();
  const [isRunKnown, setRunKnown] = useState(false);
  useBackupProgress();

  useEffect(() => {
    async function learnOfRun() {
      const [isRunning, backupPaused] = await Promise.all([
        BackupSdk.isBackupInProgress(),
        BackupSdk.isBackupPaused().catch(logFailure('Error on fetching backup paused from native ')),
      ]);
      const { currentState, failureReason } = store.getState().backup;
      if (isRestoringContacts()) store.dispatch({ type: BackupActionType.Reconcile });
      else if (backupPaused) {
        // The SDK tells why only as the pause begins.
        const payload = currentState === 'paused' ? failureReason : undefined;
        store.dispatch({ type: BackupActionType.OnPause, payload });
      } else if (isRunning) store.dispatch({ type: BackupActionType.OnProgress });
      else {
        // What the last visit has learnt stands until the new result.
        if (currentState !== 'ready' && currentState !== 'complete')
          store.dispatch({ type: BackupActionType.Reconcile });
        BackupSdk.fullSync().catch(ignore);
        BackupSdk.scan().catch(ignore);
      }
    }
    void learnOfRun()
      .catch(logFailure('Error while checking backup in progress '))
      .then(() => setRunKnown(true));
  }, [store]);

  const hasFirstResult = useRef(false);
  useEffect(() => {
    if (!isRunKnown || deltaState === 'checking') return;
    // The result sets "ready": that must hide neither a run, nor the end of one that was quicker than the check.
    const { currentState } = store.getState().backup;
    const isBusy = currentState === 'in_progress' || currentState === 'paused';
    const isKnown = currentState === 'complete' && deltaState === 'absent';
    const isHeldBack = hasFirstResult.current ? isBusy || isKnown : currentState !== 'ready';
    hasFirstResult.current = true;
    if (!isHeldBack) store.dispatch({ type: BackupActionType.ReconcileComplete, payload: deltaState });
  }, [store, isRunKnown, deltaState]);

  const cancelBackup = useCallback(() => {
    async function cancel() {
      if (isIOS || (await BackupSdk.isBackupInProgress())) await BackupSdk.stopBackup();
      else if (store.getState().backup.currentState !== 'failed') return;
      store.dispatch({ type: BackupActionType.OnCancelled });
    }
    store.dispatch({ type: BackupActionType.OnCancelling });
    cancel().catch(logFailure('Error while cancelling backup '));
  }, [store]);

  return { deltaState, cancelBackup };
}
