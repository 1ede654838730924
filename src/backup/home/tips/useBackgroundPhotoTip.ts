/*
 * Decides whether to show the tip for background photo backup, and reports its display and
 * dismissal. On mount the hook checks the platform, the last backup, the stored date and the
 * stored setting, in that order, and the first one that fails leaves the tip hidden. Closing the
 * tip stores a new date, which the later checks read.
 */
import { addDays } from 'date-fns/addDays';
import { useEffect, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { usePersistence } from '@/services/storage/backupConfigPersistence';
import { getValue, storeValue } from '@/services/storage/storedValues';
import {
  BackgroundPhotoBackupTipDismissEvent,
  BackgroundPhotoBackupTipDisplayEvent,
} from '../../backupEvents';

/** A closed tip stays away until the thirtieth day after. */
const BackgroundPhotoTipScheduler = {
  async getScheduleBackgroundPhotoTip(): Promise<boolean> {
    const day = await getValue(storageKeys.backgroundPhotoTipDate);
    // With no stored date the tip has not been closed yet, so it is due.
    return !day || Date.now() > new Date(day).getTime();
  },
  // The date string drops the time of day: a tip closed on 1 March at 15:00 is due again from 31
  // March, 00:00 local time.
  setScheduleBackgroundPhotoTip: () =>
    storeValue(storageKeys.backgroundPhotoTipDate, addDays(new Date(), 30).toDateString()),
};

/** Recommends the background photo backup of an iPhone to a user who has backed up before, and has it off. */
export function useBackgroundPhotoTip() {
  const persistence = usePersistence();
  const [showBackgroundTip, setShowBackgroundTip] = useState(false);
  const [isFirstTimeBackupDone, setDone] = useState(false);

  useEffect(() => {
    async function decide() {
      if (!isIOS || !(await persistence.getLastBackupState())) return;
      setDone(true);
      if (!(await BackgroundPhotoTipScheduler.getScheduleBackgroundPhotoTip())) return;
      const isEnabled = await getValue(storageKeys.BACKGROUND_PHOTO_BACKUP_KEY);
      // A setting that was never stored keeps the tip hidden; a stored value other than 'true'
      // shows it.
      setShowBackgroundTip(!!isEnabled && isEnabled !== 'true');
    }
    decide().catch(ignore);
  }, [persistence]);

  useEffect(() => {
    if (showBackgroundTip) analytics.trackEvent(BackgroundPhotoBackupTipDisplayEvent());
  }, [showBackgroundTip]);

  return {
    showBackgroundTip,
    onBackgroundPhotoTipViewClose() {
      analytics.trackEvent(BackgroundPhotoBackupTipDismissEvent());
      BackgroundPhotoTipScheduler.setScheduleBackgroundPhotoTip().catch(ignore);
      setShowBackgroundTip(false);
    },
    // Switching the backup off brings the tip back only if its date allows it and the mount check
    // found an earlier backup.
    onBackgroundPhotoBackUpStateChange(isEnabled: boolean) {
      if (isEnabled) setShowBackgroundTip(false);
      else if (isFirstTimeBackupDone)
        BackgroundPhotoTipScheduler.getScheduleBackgroundPhotoTip().then(setShowBackgroundTip, ignore);
    },
  };
}
