/*
 * Supplies the quick setup screen with its button handlers, and does the work that showing the
 * screen sets off. The rows report their values into state, which goes to analytics when a button
 * is pressed. Both buttons share `finish`, which tracks the choice, leaves for the backup home at
 * once, and does the platform's scheduling afterwards. The work of the opening is kept in a ref,
 * so that `finish` can wait for it before it schedules.
 */
import { useEffect, useRef, useState } from 'react';
import { BackupSdk } from '@/platform/backupSdk';
import { isIOS } from '@/platform/operatingSystem';
import { clearRegistrationMode } from '@/services/account/registrationMode';
import { analytics } from '@/services/analytics/analytics';
import { useAppDispatch } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { type BackupPersistence, usePersistence } from '@/services/storage/backupConfigPersistence';
import { BackupStatusStorage } from '@/services/storage/backupStatusStorage';
import {
  BackupLaterButtonTappedEvent,
  BackupNowButtonTappedEvent,
  BackupSetupCompleteEvent,
  BackupSource,
  WhatToBackupTappedEvent,
} from '../backupEvents';
import { resetToBackupHomeAndStartBackup, resetToBackupHomeWithProps } from '../home/resetToBackupHome';
import { isEligibleForFirstBackup } from '../run/startChecks';
import { scheduleBackupNotification } from '../settings/reminder';
import { defaultSchedule, drawFirstSchedule } from '../settings/schedule';

const source = BackupSource.Onboarding;

/** Who has set the backup up needs no advertisement for it. */
const updateBackupSetupCompleteState = (persistence: BackupPersistence) =>
  Promise.all([
    persistence.setBackupSetupComplete(true),
    BackupStatusStorage.setShowAdStatusToAsyncStorage(false),
  ]);

export function useQuickSetupActions(navigation: AppNavigation) {
  const dispatch = useAppDispatch();
  const persistence = usePersistence();
  // What the rows have reported, for analytics only.
  const [categories, onCategoriesUpdate] = useState('');
  // These starting values are what analytics gets if a button is pressed before the row has
  // reported.
  const [frequency, onScheduleUpdate] = useState('');
  const [isWifiOnly, onWiFiToggledUpdate] = useState(true);
  const [isChargingOnly, onChargingToggledUpdate] = useState(true);

  // Showing the screen completes the setup, whether or not a button is pressed.
  const opening = useRef<Promise<unknown>>(undefined);
  useEffect(() => {
    // Settled, so the steps don't stop one another and the later wait for this promise can't
    // throw. When no first schedule is drawn, the stored one stays untouched.
    opening.current = Promise.allSettled([
      drawFirstSchedule().then((schedule) => schedule && persistence.setSchedule(schedule)),
      BackupSdk.scheduleWeeklyBackupReminder(),
      updateBackupSetupCompleteState(persistence),
      clearRegistrationMode(),
    ]);
  }, [persistence]);

  // One action for both buttons, so that they share one busy state.
  const [finish] = useBusyAction(async (isNow: boolean) => {
    analytics.trackEvent((isNow ? BackupNowButtonTappedEvent : BackupLaterButtonTappedEvent)(source));
    // Splitting an empty string would give a list with one empty name, hence the check. 'Photos,
    // Music' becomes two names.
    const names = categories ? categories.split(', ') : [];
    analytics.trackEvent(BackupSetupCompleteEvent(names, frequency, isWifiOnly, isChargingOnly));

    // An iPhone has no first backup to announce, so the start itself says what stands in its way.
    const startsNow = isNow && (isIOS || (await isEligibleForFirstBackup(persistence).catch(() => false)));
    // Not awaited, and a failure is dropped, so the way home doesn't depend on it.
    if (isIOS) BackupSdk.completedBackUpOnboardingSetup().catch(ignore);
    // On Android a failed eligibility check counts as not eligible. The user then still arrives at
    // the home, with `backupNow` true to tell it what was pressed.
    if (startsNow) resetToBackupHomeAndStartBackup(navigation, dispatch);
    else
      resetToBackupHomeWithProps(navigation, { shouldShowAutoBackupInfo: true, backupNow: isNow }, dispatch);

    // The first schedule must have been stored, or have failed, before the system is asked to
    // schedule. The navigation above doesn't wait for this, and the ref can still be read once the
    // screen is gone.
    await opening.current;
    if (isIOS) scheduleBackupNotification(defaultSchedule);
    else await BackupSdk.scheduleBackUp();
  }, ignore);

  return {
    backupNow: () => finish(true),
    backupLater: () => finish(false),
    onWhatToBackupPressed() {
      analytics.trackEvent(WhatToBackupTappedEvent(source));
      navigation.navigate(isIOS ? 'SettingsWhatToBackup' : 'WhatToBackup');
    },
    onWhenToBackupPressed: () => navigation.navigate('SettingsWhenToBackup', { isFromOnboardingFlow: true }),
    onClickLearnMore: () => navigation.navigate('LearnMoreScreen'),
    onCategoriesUpdate,
    onScheduleUpdate,
    onWiFiToggledUpdate,
    onChargingToggledUpdate,
  };
}
