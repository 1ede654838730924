/*
 * Gathers the handlers that the home's sections call, each bound to the navigation object passed
 * in. Most go straight to a screen, and some track an event first. The password reset differs: it
 * has to wait for the carrier's settings before it knows which screen to open.
 */
import { analytics } from '@/services/analytics/analytics';
import { getCarrier } from '@/services/carrier';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import {
  AutoBackupTipsButtonTappedEvent,
  BackgroundPhotoBackupLearnMoreTappedEvent,
  BackupForgotPasswordTappedEvent,
  BackupSource,
  StorageCardEvent,
  WhatToBackupTappedEvent,
} from '../backupEvents';

async function resetPassword(navigation: AppNavigation): Promise<void> {
  const { passwordReset, appBrandingKey } = await getCarrier();
  // Only the flow type 'updated' leads to the email screen. A carrier without password reset
  // settings gets the intro screen too, thanks to the optional chaining.
  const route = passwordReset?.flowType === 'updated' ? 'PasswordResetEmailSubmissionScreen' : 'PWResetIntro';
  navigation.navigate(route, { appBrandingKey });
  analytics.trackEvent(BackupForgotPasswordTappedEvent('Secure backup'));
}

/** Where the home's sections lead. */
export const useHomeScreenActions = (navigation: AppNavigation) => ({
  // Leaves the current screen in place and changes just its route's params.
  onChangeBackupVisible: (isArrowVisible: boolean) => navigation.setParams({ isArrowVisible }),
  onWhatToBackup() {
    analytics.trackEvent(WhatToBackupTappedEvent(BackupSource.Home));
    navigation.navigate('SettingsWhatToBackup');
  },
  onWhenToBackup: () => navigation.navigate('SettingsWhenToBackup', { isFromOnboardingFlow: false }),
  onPressRestore: () => navigation.navigate('ContactsRestoreCategorySelection'),
  onStorageWidgetPressed() {
    analytics.trackEvent(StorageCardEvent());
    navigation.navigate('StorageBreakdown');
  },
  // A failed carrier request is swallowed, so the tap then neither navigates nor tracks an event.
  onForgotPasswordReset: () => void resetPassword(navigation).catch(ignore),
  onAutoBackupTipTapped() {
    analytics.trackEvent(AutoBackupTipsButtonTappedEvent());
    navigation.navigate('SettingsWhenToBackup');
  },
  onSettingsLearnMorePressed() {
    analytics.trackEvent(BackgroundPhotoBackupLearnMoreTappedEvent());
    navigation.navigate('LearnMoreScreen');
  },
});
