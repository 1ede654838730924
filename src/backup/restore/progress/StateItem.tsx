/*
 * Chooses what to draw from the state of a restore: its progress, a failure with remedies, a
 * pause, or nothing. The run itself and the callbacks belong to the caller. A cancel passes
 * through a question here before it reaches `onStop`, while the texts for failures and pauses come
 * from RestoreErrorContent.
 */
import { localize } from '@/localization/localize';
import type { SNCRError } from '@/platform/backupSdk';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { RestoreCanceledEvent } from '../../backupEvents';
import { openSettings } from '../../permissions/platformPermissions';
import { CompletedState } from '../../status/CompletedState';
import { InProgressState } from '../../status/InProgressState';
import { useCancelQuestion } from '../../status/useCancelQuestion';
import type { RestoreRun } from '../useRestoreState';
import { RestoreErrorContent } from './RestoreErrorContent';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Extends the run so that a caller can spread what `useRestoreState` returns straight into the
 * component.
 */
interface StateItemProps extends RestoreRun {
  /** The user has confirmed that the running restore is to end. */
  onStop: () => void;
  onRetry: () => void;
  /** The user leaves a failed one. */
  onCancelRestore: () => void;
}

/** How a restore stands, of contacts or of all else. */
export function StateItem({ restoreState, progress, onStop, ...failure }: StateItemProps) {
  switch (restoreState) {
    case 'INPROGRESS':
    case 'COMPLETE':
      // The last reported progress may be below 1, say 0.98, so a complete restore is drawn as 1
      // until the screen is replaced. That can take a while, as RestoreInProgress waits for focus.
      return <InProgressItem progress={restoreState === 'COMPLETE' ? 1 : progress} onClickCancel={onStop} />;
    case 'FAILED':
    case 'CANCELLED':
      return <FailureItem {...failure} />;
    case 'PAUSED':
      return <PausedItem error={failure.error} />;
    // NONE ends here: nothing has been started and nothing runs.
    default:
      return null;
  }
}

function InProgressItem({ progress, onClickCancel }: { progress: number; onClickCancel: () => void }) {
  const ask = useCancelQuestion(
    title('Cancel Restore'),
    label('Are you sure you want to cancel the current Restore?'),
    onClickCancel,
  );
  return (
    <InProgressState
      title={title('Restoring...')}
      prepareTitle={label('Preparing to restore...')}
      buttonTitle={localize('BUTTON')('Cancel Restore')}
      progress={progress}
      hideProgressText={isIOS}
      onButtonClick={() => {
        analytics.trackEvent(RestoreCanceledEvent());
        ask();
      }}
    />
  );
}

/**
 * The way to the settings is the same for every caller, so it is added here and not asked for in
 * the props.
 */
const FailureItem = (failure: Pick<StateItemProps, 'error' | 'onRetry' | 'onCancelRestore'>) => (
  <CompletedState {...RestoreErrorContent({ ...failure, onSettings: openSettings })} />
);

function PausedItem({ error }: { error: SNCRError }) {
  // For VALID_NETWORK_NOT_AVAILABLE this shows that the restore will resume, not the "No Wi-Fi
  // connection" text of a failure. A row without a paused wording falls back to its description.
  const { description, pausedDescription } = RestoreErrorContent({ error });
  return <CompletedState title={title('Restore paused')} description={pausedDescription ?? description} />;
}
