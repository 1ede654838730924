/*
 * Carries the SDK's backup reports into the store. Each event goes through `actionOfEvent`, which
 * picks the matching action, and is then dispatched by the hook. An event is dropped when its
 * state has no action, or when a restore of contacts is running at the moment it arrives.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { SNCRError, type TransferEvent, TransferState } from '@/platform/backupSdk';
import { useAppDispatch } from '@/services/appStore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { BackupActionType } from '../backupSlice';
import { isRestoringContacts } from '../restore/contacts/contactsRun';
import { addBackupListener } from '../sdkEvents';

/** What a report of the SDK means for `backupReducer`. */
function actionOfEvent({ state, progress, error }: TransferEvent): UnknownAction | undefined {
  switch (state) {
    case TransferState.UPDATING:
    case TransferState.IN_PROGRESS:
      // Rounded to four decimals, so 0.123456 becomes 0.1235. A report without progress counts as
      // 0.
      return { type: BackupActionType.OnProgress, payload: Number(Number(progress ?? 0).toFixed(4)) };
    case TransferState.COMPLETE:
      // A transfer can complete and still carry an error: a lost charger is stored as a failure,
      // not as a finished backup.
      return error === SNCRError.CHARGING_DISCONNECTED
        ? { type: BackupActionType.OnFailure, payload: 'charging_disconnected' }
        : { type: BackupActionType.BackupComplete };
    case TransferState.CANCELLED:
      return { type: BackupActionType.OnCancelled };
    case TransferState.FAILED:
      return { type: BackupActionType.OnFailure, payload: error ?? SNCRError.UNEXPECTED_ERROR };
    case TransferState.PAUSED:
      return { type: BackupActionType.OnPause, payload: error ?? SNCRError.UNEXPECTED_ERROR };
    default:
      return undefined;
  }
}

export function useBackupProgress(): void {
  const dispatch = useAppDispatch();
  useSubscription(addBackupListener, (event) => {
    const action = actionOfEvent(event);
    if (action && !isRestoringContacts()) dispatch(action);
  });
}
