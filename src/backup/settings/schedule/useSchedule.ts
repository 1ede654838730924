/*
 * Holds the schedule being edited and keeps the store and the platform's scheduler in step with
 * it. On mount it loads the stored schedule or draws a first one. Any type but Never then passes
 * through an effect that asks for permission, and the answer decides whether the schedule is armed
 * as it is or turned into Never. Choosing Never skips the question and is armed from `choose`
 * directly.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type BackupSchedule, ScheduleType } from '@/config/backupSchedule';
import { BackupSdk } from '@/platform/backupSdk';
import { isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { makeQueue } from '@/services/helpers/queue';
import { usePersistence } from '@/services/storage/backupConfigPersistence';
import { useAppStateAndFocused } from '@/ui/navigation/useAppStateAndFocused';
import { scheduleBackupNotification } from '../reminder';
import { drawFirstSchedule } from '../schedule';
import { requestNotificationPermission } from './notificationPermission';

/** The schedule on the screen. Whatever it becomes is stored and armed, once an iPhone may remind of it. */
export function useSchedule() {
  const persistence = usePersistence();
  const [inTurn] = useState(makeQueue);
  const [schedule, setSchedule] = useState<BackupSchedule>();
  const { appState, focused } = useAppStateAndFocused();
  const isInFront = focused && appState === 'active';

  useEffect(() => {
    persistence
      .getSchedule()
      .then((stored) => stored ?? drawFirstSchedule())
      .then(setSchedule, ignore);
  }, [persistence]);

  // Android's SDK reads the schedule from the store, so the write comes first.
  const arm = (chosen: BackupSchedule) =>
    void inTurn(async () => {
      // A failed write is swallowed here, so the arming below still takes place.
      await persistence.setSchedule(chosen).catch(ignore);
      if (isIOS) scheduleBackupNotification(chosen);
      else await BackupSdk.scheduleBackUp();
    }).catch(ignore);

  // Works on the schedule of the latest render, not the one the question was asked for, so a
  // choice made in the meantime isn't undone by a late answer. An open answer changes nothing.
  const onAnswer = useEffectEvent((isGranted?: boolean) => {
    if (!schedule || isGranted === undefined) return;
    const allowed = isGranted ? schedule : { ...schedule, type: ScheduleType.Never };
    // After a grant this is the same object, so React sees no change and the effect doesn't ask
    // again. After a denial the type is Never, at which the effect stops.
    setSchedule(allowed);
    arm(allowed);
  });

  // Also on the way back from the phone's settings.
  useEffect(() => {
    if (isInFront && schedule && schedule.type !== ScheduleType.Never) {
      requestNotificationPermission().then(onAnswer, ignore);
    }
  }, [schedule, isInFront]);

  function choose(chosen: BackupSchedule): void {
    const isNever = chosen.type === ScheduleType.Never;
    setSchedule(chosen);
    if (isNever) arm(chosen);
    persistence.setEnableAutoBackupTipsOnNextLaunch(isNever).catch(ignore);
  }

  return { schedule, choose };
}
