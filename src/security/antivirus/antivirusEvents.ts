/*
 * Builds the analytics events for antivirus taps, scans, notices and shield changes as plain
 * objects; nothing here sends them. Callers hand the result to `analytics.trackEvent`, so the
 * functions stay free of side effects. Three small helpers hold the shared shapes: one for an
 * issue's details, one for tapped notices and one for events about a shield. A few events also
 * carry a list of extra trackers.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';
import { SHIELD } from '../shields';
import type { ScanRecord } from './scanRecord';

/**
 * The `Record` type makes the compiler demand a name for every shield. The names are fixed English
 * rather than localized, so a report reads the same in every app language.
 */
export const reportedShieldNames: Record<SHIELD, string> = {
  [SHIELD.APP_INSTALL_SHIELD]: 'App install shield',
  [SHIELD.FILE_SHIELD]: 'File shield',
  [SHIELD.WEB_SHIELD]: 'Web shield',
};

const extraTrackers = [intercomAnalyticsTracker];

export const ScanDeviceTappedEvent = (): AnalyticsEvent => ({ name: 'Scan device button tapped' });
export const ReScanDeviceTappedEvent = (): AnalyticsEvent => ({ name: 'Rescan device button tapped' });
export const ViewIgnoredIssueTappedEvent = (): AnalyticsEvent => ({ name: 'View ignored issues tapped' });

/**
 * `onScanEnded` passes seconds with fractions, or 0 when it has no start time, and sends this
 * event for a scan that ended in an error too.
 */
export const CancelScanEvent = (seconds: number): AnalyticsEvent => ({
  name: 'Cancel device scan tapped',
  extras: { Duration: seconds },
});

/**
 * The malicious counts are list lengths, so a finding counts whatever its ignore state.
 */
export const ScanCompleteEvent = (result: ScanRecord, seconds: number): AnalyticsEvent => ({
  name: 'Device scan complete',
  extras: {
    'Total apps': result.apps_scanned,
    'Total files': result.files_scanned,
    'Malicious apps': result.appsResult.length,
    'Malicious files': result.dirsResult.length,
    Duration: seconds,
  },
  extraTrackers,
});

export const ViewIssueTappedEvent = (count: number, which: string[]): AnalyticsEvent => ({
  name: 'View issues tapped',
  extras: { count, which },
});

const aboutIssue = (isApp: boolean, issue: string) => ({
  Action: isApp ? 'Uninstall' : 'Delete',
  'Issue type': isApp ? 'Application' : 'File',
  Issue: issue,
});

export const AntivirusPrimaryActionTappedEvent = (
  isApp: boolean,
  issue: string,
  isIgnored = false,
): AnalyticsEvent => ({
  name: 'Antivirus issue primary action tapped',
  extras: { ...aboutIssue(isApp, issue), From: isIgnored ? 'Ignored issue screen' : 'Issue screen' },
});

export const AntivirusIgnoreTappedEvent = (isApp: boolean, issue: string): AnalyticsEvent => ({
  name: 'Antivirus issue ignore tapped',
  extras: aboutIssue(isApp, issue),
});

/**
 * Spreading an absent `more` adds nothing, so a notice without details reports just `Which`.
 */
const noticeTapped = (Which: string, more?: object): AnalyticsEvent => ({
  name: 'Notification tapped',
  extras: { Which, ...more },
});

export const MalwareAppNotificationTappedEvent = (packageName: string, appName: string) =>
  noticeTapped('Malware detected', { Package: packageName, 'App name': appName });
export const MaliciousFileNotificationTapped = () => noticeTapped('Malicious file detected');
export const ScanInProgressNotificationTapped = () => noticeTapped('Antivirus scan in progress');
export const ScanCompletedNotificationTapped = () => noticeTapped('Antivirus scan complete');
export const NoIssueFoundNotificationTapped = () => noticeTapped('Scheduled scan no issue found for 7 days');

/**
 * The first call fixes the event name, the second supplies the shield:
 * `AntivirusFeatureEnabled(SHIELD.FILE_SHIELD)` gives `Which: 'File shield'` plus the extra
 * trackers. `more` is spread last, so an `extras` in it would replace `Which`.
 */
const aboutShield =
  (name: string, more?: Partial<AnalyticsEvent>) =>
  (shield: SHIELD): AnalyticsEvent => ({ name, extras: { Which: reportedShieldNames[shield] }, ...more });

export const AntivirusFeatureEnabled = aboutShield('Antivirus feature enabled', { extraTrackers });
export const AntivirusFeatureDisabled = aboutShield('Antivirus feature disabled', { extraTrackers });
export const UnUsedAntivirusFeatureTurnOnTapped = aboutShield('Unused antivirus feature card turn on tapped');
export const UnUsedAntivirusFeatureIgnoreTapped = aboutShield('Unused antivirus feature card ignore tapped');

export const AgreedOnPrivacyNote = (From: string): AnalyticsEvent => ({
  name: 'Web shield privacy note agreed',
  extras: { From },
});

export const DisagreedOnPrivacyNote = (From: string): AnalyticsEvent => ({
  name: 'Web shield privacy note disagreed',
  extras: { From },
});
