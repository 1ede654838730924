import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { ignore } from '@/services/helpers/ignore';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';
import { usePersistence } from '@/services/storage/backupConfigPersistence';
import type { AppState } from '@/services/store/appState';
import type { BackupSliceState, RunState } from '../backupSlice';
import { sendBackupStatusAnalytics } from '../run/statusAnalytics';

const ends: RunState[] = ['complete', 'failed', 'cancelled'];

/** One that joins in late doesn't know the share yet. */
const hasBackedUp = ({ currentState, progressInPercent }: BackupSliceState): boolean =>
  (currentState === 'in_progress' || currentState === 'paused') && progressInPercent !== 0;
const followUpDelay = 2500;

/**
 * Records each backup that ends while the home is open, unless it has backed up nothing, and follows it up. An end that
 * the slice still holds from an earlier visit is no news. Returns how many have ended.
 */
export function useBackupEnd(onSurveyDue: () => void): number {
  const store = useStore<AppState>();
  const persistence = usePersistence();
  const history = useInAppPersistence();
  const [count, setCount] = useState(0);

  const onEnd = useEffectEvent((end: RunState, before: BackupSliceState) => {
    const success = end === 'complete';
    setCount((ended) => ended + 1);
    if (success || hasBackedUp(before))
      persistence.setLastBackupState({ dateTime: new Date(), isPartialBackup: !success }).catch(ignore);
    if (end === 'cancelled') return;
    setTimeout(() => {
      sendBackupStatusAnalytics({ success, fromAppIndex: false }).catch(ignore);
      if (!success) return;
      onSurveyDue();
      appRating(false, ReviewTrigger.BACKUP_COMPLETE, history).catch(ignore);
    }, followUpDelay);
  });

  useEffect(() => {
    let seen = store.getState().backup;
    return store.subscribe(() => {
      const [before, { currentState }] = [seen, store.getState().backup];
      seen = store.getState().backup;
      if (currentState !== before.currentState && ends.includes(currentState)) onEnd(currentState, before);
    });
  }, [store]);

  return count;
}
