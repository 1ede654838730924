import { useEffect, useEffectEvent, useState } from 'react';
import { BackupSdk, SNCRError, type TransferEvent } from '@/platform/backupSdk';
import { RNKeepAwake } from '@/platform/keepAwake';
import { ignore } from '@/services/helpers/ignore';
import { makeQueue } from '@/services/helpers/queue';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { triggerHistory } from '@/services/rating/triggerHistory';
import { sendRestoreStatusAnalytic } from '../run/statusAnalytics';
import { addRestoreListener } from '../sdkEvents';

/** "NONE": its holder only observes, and has heard of no restore. */
export type RestoreState = 'INPROGRESS' | 'COMPLETE' | 'CANCELLED' | 'FAILED' | 'PAUSED' | 'NONE';

export interface RestoreRun {
  restoreState: RestoreState;
  /** From 0 to 1. */
  progress: number;
  error: SNCRError;
}

export const newRun: RestoreRun = {
  restoreState: 'INPROGRESS',
  progress: 0,
  error: SNCRError.UNEXPECTED_ERROR,
};
export const failedRun: RestoreRun = { ...newRun, restoreState: 'FAILED' };

/** A report without an error keeps the last one. */
export function runAfter(run: RestoreRun, { state, progress, error }: TransferEvent): RestoreRun {
  if (state === 'CHARGING_DISCONNECTED') return run;
  if (state === 'UPDATING' || state === 'IN_PROGRESS') {
    return { ...run, restoreState: 'INPROGRESS', progress: progress ?? 0 };
  }
  return { ...run, restoreState: state, error: error || run.error };
}

/** Every holder asks; the second must find the first one's question in the history. */
const ratingInTurn = makeQueue();

async function trackRestoreAnalyticAndPromptRating(run: Parameters<typeof sendRestoreStatusAnalytic>[0]) {
  await sendRestoreStatusAnalytic(run);
  await ratingInTurn(() => appRating(false, ReviewTrigger.RESTORE_COMPLETE, triggerHistory));
}

/**
 * Follows the restore of all but contacts, and keeps the screen on meanwhile. If none runs as it is mounted, it starts
 * one; a holder that begins with "NONE" only observes, and is told by `onIdle`. After that only `retry` starts one.
 */
export function useRestoreState(
  initialState: 'INPROGRESS' | 'NONE' = 'INPROGRESS',
  fromAppIndex = false,
  onIdle: () => void = ignore,
) {
  const isObserver = initialState === 'NONE';
  const [run, setRun] = useState<RestoreRun>({ ...newRun, restoreState: initialState });

  function start(): void {
    setRun(newRun);
    BackupSdk.startRestore().catch(() => setRun(failedRun));
  }
  const handleIdle = useEffectEvent(() => (isObserver ? onIdle() : start()));
  const handleSilence = useEffectEvent(() => (isObserver ? onIdle() : setRun(failedRun)));

  useEffect(() => {
    let restoreStartTime: number | undefined;
    let hasNews = false;

    const subscription = addRestoreListener((event) => {
      const { state } = event;
      if (state === 'CHARGING_DISCONNECTED') return;
      hasNews = true;
      setRun((before) => runAfter(before, event));
      if (state === 'UPDATING' || state === 'IN_PROGRESS') {
        restoreStartTime ??= Date.now();
        return RNKeepAwake.activateKeepAwake();
      }
      RNKeepAwake.deactivateKeepAwake();
      if (state === 'COMPLETE' || state === 'FAILED') {
        const success = state === 'COMPLETE';
        trackRestoreAnalyticAndPromptRating({ success, fromAppIndex, timeStamp: restoreStartTime }).catch(
          ignore,
        );
      }
      if (state !== 'PAUSED') restoreStartTime = undefined;
    });

    async function learnOfRun() {
      const [error, isRunning] = await Promise.all([
        BackupSdk.isRestorePaused(),
        BackupSdk.isRestoreInProgress().catch(ignore),
      ]);
      if (hasNews) return;
      if (error) setRun({ ...newRun, restoreState: 'PAUSED', error });
      else if (isRunning) setRun(newRun);
      else handleIdle();
    }
    learnOfRun().catch(() => hasNews || handleSilence());

    return () => {
      hasNews = true;
      subscription.remove();
      RNKeepAwake.deactivateKeepAwake();
    };
  }, [fromAppIndex]);

  return { ...run, retry: start };
}
