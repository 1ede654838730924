import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { ignore } from '@/services/helpers/ignore';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';
import { usePersistence } from '@/services/storage/backupConfigPersistence';
import type { AppState } from '@/services/store/appState';
import type { RunState } from '../backupSlice';
import { sendBackupStatusAnalytics } from '../run/statusAnalytics';

const ends: RunState[] = ['complete', 'failed', 'cancelled'];
const followUpDelay = 2500;

/**
 * Records each backup that ends while the home is open, and follows it up. An end that the slice still holds from
 * an earlier visit is no news. Returns how many have ended.
 */
export function useBackupEnd(onSurveyDue: () => void): number {
  const store = useStore<AppState>();
  const persistence = usePersistence();
  const history = useInAppPersistence();
  const [count, setCount] = useState(0);

  const onEnd = useEffectEvent((end: RunState) => {
    const success = end === 'complete';
    setCount((ended) => ended + 1);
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
    let seen = store.getState().backup.currentState;
    return store.subscribe(() => {
      const { currentState } = store.getState().backup;
      if (currentState === seen) return;
      seen = currentState;
      if (ends.includes(currentState)) onEnd(currentState);
    });
  }, [store]);

  return count;
}
