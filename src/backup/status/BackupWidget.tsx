/*
 * Picks the one status card that fits the backup's state in the app store. The store supplies the
 * state, the failure reason and the progress, while the parent supplies the handlers, which go on
 * to the cards that have a use for them. The handler that starts a backup also serves as the retry
 * after a failure. A state without a case draws nothing.
 */
import { memo } from 'react';
import { useAppSelector } from '@/services/appStore';
import { backupSelector } from '../backupSlice';
import {
  AvailableItem,
  CheckingItem,
  FailureItem,
  InProgressItem,
  NoCategoriesItem,
  PausedItem,
  SuccessItem,
} from './backupItems';

interface BackupWidgetProps {
  /** Tells when the first backup is due, in place of what waits. */
  showAutoBackupInfo: boolean;
  /**
   * The handlers should keep their identity between the parent's renders: `memo` compares props
   * shallowly, so a new function draws the widget again.
   */
  onStartBackupPressed: () => void;
  onBackupSettingsPressed: () => void;
  onCancelPressed: () => void;
  onWhatToBackupPressed: () => void;
}

/** The only part of the home that a progress report draws anew. */
export const BackupWidget = memo((props: BackupWidgetProps) => {
  const {
    currentState,
    deltaState,
    failureReason = 'none',
    progressInPercent,
  } = useAppSelector(backupSelector);
  // `deltaState` counts only while the main state is 'ready': 'ready' with 'present' offers a
  // backup, and 'ready' with 'absent' shows success. A main state of 'paused' shows the paused
  // card whatever `deltaState` holds.
  switch (currentState === 'ready' ? deltaState : currentState) {
    case 'in_progress':
      return <InProgressItem progress={progressInPercent} onClickCancel={props.onCancelPressed} />;
    case 'cancelled':
    case 'present':
    case 'missing_permission':
      return (
        <AvailableItem
          shouldShowAutoBackupInfo={props.showAutoBackupInfo}
          onClickBackupNow={props.onStartBackupPressed}
        />
      );
    case 'complete':
    case 'absent':
      return <SuccessItem />;
    case 'failed':
      return (
        <FailureItem
          error={failureReason}
          onRetry={props.onStartBackupPressed}
          onCancelBackup={props.onCancelPressed}
          onBackupSettings={props.onBackupSettingsPressed}
          onWhatToBackup={props.onWhatToBackupPressed}
        />
      );
    case 'paused':
      return <PausedItem error={failureReason} />;
    case 'checking':
      return <CheckingItem />;
    case 'disabled':
      return <NoCategoriesItem onClickBackupSettings={props.onWhatToBackupPressed} />;
    default:
      return null;
  }
});
