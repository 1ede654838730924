/*
 * Builds the analytics events that the backup's screens and runs report. Simple events come from
 * makers: `plainEvent` needs just a name, while `eventWith` also takes the key of one extra and
 * returns a function that waits for its value. Events with several extras are written out as
 * functions. The strings are what gets reported, so a constant can be renamed freely, but an
 * edited string changes the recorded data.
 */
import type { WidgetType } from '@/platform/backupSdk';
import { eventWith, plainEvent } from '@/services/analytics/eventMakers';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';

/** Where a setting or a button was used. */
export const BackupSource = {
  Onboarding: 'Backup onboarding',
  Home: 'Backup home',
  AutoBackup: 'Auto backup',
} as const;
/**
 * The union of the values, not of the keys: "Backup home" fits, "Home" doesn't. Types and values
 * have separate namespaces in TypeScript, so the constant and the type can share a name and one
 * import brings both.
 */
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

/**
 * Takes the name first and returns the event's builder. For example, `toggled('Background photo
 * backup toggled')(true, BackupSource.Home)` has the extras `Enabled: true` and `From: 'Backup
 * home'`.
 */
const toggled =
  (name: string) =>
  (isEnabled: boolean, from: BackupSource): AnalyticsEvent => ({
    name,
    extras: { Enabled: isEnabled, From: from },
  });

// Onboarding
export const GetStartedButtonTappedEvent = plainEvent("Backup onboarding let's get started tapped");
export const SetupSecureBackupButtonTappedEvent = plainEvent('Backup onboarding set up secure backup tapped');
export const BackupNowButtonTappedEvent = eventWith('Backup now button tapped', 'From');
export const BackupLaterButtonTappedEvent = eventWith('Backup later button tapped', 'From');
/**
 * The two booleans stand side by side, Wi-Fi before charging. The compiler can't notice when a
 * caller swaps them.
 */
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
export const WhatToBackupTappedEvent = eventWith('What to backup tapped', 'From');
export const WhenToBackupTappedEvent = eventWith('When to backup tapped', 'Frequency');
export const WhenToSendBackupRemainderTappedEvent = eventWith(
  'When to send a backup reminder tapped',
  'Frequency',
);
export const BackupWiFiSettingToggleEvent = toggled('Backup settings Wi-Fi toggled');
export const BackupChargingSettingToggleEvent = toggled('Backup settings charging toggled');
export const BackgroundPhotoBackupToggleEvent = toggled('Background photo backup toggled');
export const BackupForgotPasswordTappedEvent = eventWith('Forgot password tapped', 'From');
export const StorageCardEvent = plainEvent('Storage card tapped');

// Runs
const outcome = (success: boolean, duration: number, categories: readonly string[]) => ({
  Result: success ? 'Succeeded' : 'Failed',
  Duration: duration,
  Categories: categories,
});

export const BackupCanceledEvent = eventWith('Backup canceled', 'From');
/**
 * The duration is passed on unconverted, so the caller decides its unit. `Reason` stays undefined
 * unless it is given, and `Auto` is false for whatever is reported through here. Unlike the
 * restore's event, this one also names the Intercom tracker.
 */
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
export const RestoreStartedEvent = plainEvent('Restore started');
/**
 * Shares `outcome` with the backup's event, so both report the same keys: `success` false becomes
 * `Result: 'Failed'` in either.
 */
export const RestoreCompletedEvent = (
  success: boolean,
  duration: number,
  categories: readonly string[],
): AnalyticsEvent => ({ name: 'Restore complete', extras: outcome(success, duration, categories) });
export const RestoreCanceledEvent = plainEvent('Restore canceled');

// Notices and home-screen widgets
const noticeSent = eventWith('Notification sent', 'Which');
export const InProgressBackupNotificationSentEvent = () => noticeSent('Backup in-progress');
export const InProgressRestoreNotificationSentEvent = () => noticeSent('Restore in-progress');

/**
 * The `Record` type demands a name for each member of `WidgetType`, so a type added there fails to
 * compile until it is named here.
 */
const widgetNames: Record<WidgetType, string> = {
  STORAGE_AND_TIMESTAMP_TYPE: 'Storage and Timestamp',
  RECENT_THUMBNAIL_TYPE: 'Recent Thumbnails',
};
/**
 * The type is checked only at compile time. If another string arrives at run time, the lookup
 * gives undefined and the event carries an empty `Which` instead.
 */
export const WidgetTapped = (type: WidgetType) =>
  eventWith('Backup widget tapped', 'Which')(widgetNames[type] ?? '');

// The companion app and recent media
export const CompanionAppOpenedEvent = eventWith('Companion app opened', 'From');
export const RecentBackupThumbnailsRequestedEvent = eventWith('Recent backup thumbnails requested', 'Result');

// Tips, the advertisement and the tools card
export const AutoBackupTipsButtonTappedEvent = plainEvent('Auto backup tips button tapped');
export const BackgroundPhotoBackupLearnMoreTappedEvent = plainEvent(
  'Background photo backup learn more tapped',
);
export const BackgroundPhotoBackupTipDisplayEvent = plainEvent('Background photo backup tip displayed');
export const BackgroundPhotoBackupTipDismissEvent = plainEvent('Background photo backup tip dismissed');
export const SetupSecureBackupAdButtonTappedEvent = plainEvent('Set Up Secure Backup Now Ad button tapped');
export const SetupSecureBackupAdCloseTappedEvent = plainEvent('Set Up Secure Backup Now Ad closed');
export const BackupToolsCardViewTappedEvent = plainEvent('Tools card view tapped');
