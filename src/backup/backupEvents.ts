import type { WidgetType } from '@/platform/backupSdk';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';

/** Where a setting or a button was used. */
export const BackupSource = {
  Onboarding: 'Backup onboarding',
  Home: 'Backup home',
  AutoBackup: 'Auto backup',
} as const;
export type BackupSource = (typeof BackupSource)[keyof typeof BackupSource];

/** From where the user left for the companion web app. */
export const CompanionAppSource = {
  MediaWidget: 'Photos and video widget',
  StorageScreen: 'Storage breakdown screen',
  CompanionAppWidget: 'Backup home companion app widget screen',
  BackupErrorWidget: 'Backup Error widget',
  RestoreErrorWidget: 'Restore Error widget',
} as const;
export type CompanionAppSource = (typeof CompanionAppSource)[keyof typeof CompanionAppSource];

export const RecentBackupThumbnailsRequestResult = { Success: 'Success', Failed: 'Failed' } as const;

const plain = (name: string) => (): AnalyticsEvent => ({ name });

const withExtra =
  (name: string, key = 'From') =>
  (value: string): AnalyticsEvent => ({ name, extras: { [key]: value } });

const toggled =
  (name: string) =>
  (isEnabled: boolean, from: BackupSource): AnalyticsEvent => ({
    name,
    extras: { Enabled: isEnabled, From: from },
  });

// Onboarding
export const GetStartedButtonTappedEvent = plain("Backup onboarding let's get started tapped");
export const SetupSecureBackupButtonTappedEvent = plain('Backup onboarding set up secure backup tapped');
export const BackupNowButtonTappedEvent = withExtra('Backup now button tapped');
export const BackupLaterButtonTappedEvent = withExtra('Backup later button tapped');
export const BackupSetupCompleteEvent = (
  categories: readonly string[],
  frequency: string,
  isWifiOnly: boolean,
  isChargingOnly: boolean,
): AnalyticsEvent => ({
  name: 'Backup setup complete',
  extras: {
    Frequency: frequency,
    Categories: categories,
    'Wi-Fi only': isWifiOnly,
    'Charging only': isChargingOnly,
  },
});

// Settings
export const WhatToBackupTappedEvent = withExtra('What to backup tapped');
export const WhenToBackupTappedEvent = withExtra('When to backup tapped', 'Frequency');
export const WhenToSendBackupRemainderTappedEvent = withExtra(
  'When to send a backup reminder tapped',
  'Frequency',
);
export const BackupWiFiSettingToggleEvent = toggled('Backup settings Wi-Fi toggled');
export const BackupChargingSettingToggleEvent = toggled('Backup settings charging toggled');
export const BackgroundPhotoBackupToggleEvent = toggled('Background photo backup toggled');
export const BackupForgotPasswordTappedEvent = withExtra('Forgot password tapped');
export const StorageCardEvent = plain('Storage card tapped');

// Runs
const outcome = (success: boolean, duration: number, categories: readonly string[]) => ({
  Result: success ? 'Succeeded' : 'Failed',
  Duration: duration,
  Categories: categories,
});

export const BackupCanceledEvent = withExtra('Backup canceled');
export const BackupCompleteEvent = (
  success: boolean,
  duration: number,
  categories: readonly string[],
  reason?: string,
): AnalyticsEvent => ({
  name: 'Backup complete',
  extras: { ...outcome(success, duration, categories), Reason: reason, Auto: false },
  extraTrackers: [intercomAnalyticsTracker],
});
export const RestoreStartedEvent = plain('Restore started');
export const RestoreCompletedEvent = (
  success: boolean,
  duration: number,
  categories: readonly string[],
): AnalyticsEvent => ({ name: 'Restore complete', extras: outcome(success, duration, categories) });
export const RestoreCanceledEvent = plain('Restore canceled');

// Notices and home-screen widgets
const noticeSent = withExtra('Notification sent', 'Which');
export const InProgressBackupNotificationSentEvent = () => noticeSent('Backup in-progress');
export const InProgressRestoreNotificationSentEvent = () => noticeSent('Restore in-progress');

const widgetNames: Record<WidgetType, string> = {
  STORAGE_AND_TIMESTAMP_TYPE: 'Storage and Timestamp',
  RECENT_THUMBNAIL_TYPE: 'Recent Thumbnails',
};
export const WidgetTapped = (type: WidgetType) =>
  withExtra('Backup widget tapped', 'Which')(widgetNames[type] ?? '');

// The companion app and recent media
export const CompanionAppOpenedEvent = withExtra('Companion app opened');
export const RecentBackupThumbnailsRequestedEvent = withExtra('Recent backup thumbnails requested', 'Result');

// Tips, the advertisement and the tools card
export const AutoBackupTipsButtonTappedEvent = plain('Auto backup tips button tapped');
export const BackgroundPhotoBackupLearnMoreTappedEvent = plain('Background photo backup learn more tapped');
export const BackgroundPhotoBackupTipDisplayEvent = plain('Background photo backup tip displayed');
export const BackgroundPhotoBackupTipDismissEvent = plain('Background photo backup tip dismissed');
export const SetupSecureBackupAdButtonTappedEvent = plain('Set Up Secure Backup Now Ad button tapped');
export const SetupSecureBackupAdCloseTappedEvent = plain('Set Up Secure Backup Now Ad closed');
export const BackupToolsCardViewTappedEvent = plain('Tools card view tapped');
