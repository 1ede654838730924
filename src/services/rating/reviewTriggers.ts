/*
 * Names the moments that can lead to a rating request and maps them to the analytics events that
 * follow. A trigger's text travels through `appRating` as the key for two lookups: in the stored
 * history, to see whether it has asked this month, and in `ratingEvents`, to find the function
 * that builds its event. Device added, diagnostics sent, how-to guides liked, troubleshoot
 * resolved and speed check complete have no event, so they can prompt without being tracked.
 */
import type { AnalyticsEvent } from '../analytics/events';
import { intercomAnalyticsTracker } from '../analytics/intercomAnalyticsTracker';

/** The moments at which a user may be asked to rate the app. */
export const ReviewTrigger = {
  MALWARE_ISSUES_RESOLVED: 'antivirus issue resolved',
  MENU_RATE_US: 'menu rate us',
  BACKUP_COMPLETE: 'backup complete',
  RESTORE_COMPLETE: 'restore complete',
  APP_DATA_USAGE_DIAGNOSTIC_PRIMARY_ACTION: 'app data usage diagnostic alert',
  BATTERY_CONSUMPTION_DIAGNOSTIC_PRIMARY_ACTION: 'battery diagnostic alert',
  CLAIMS_FEEDBACK_SUBMITTED: 'claims feedback submitted',
  POLICY_DOCUMENT_VIEWED: 'policy document viewed',
  TRACK_CLAIM: 'track a claim',
  AVERAGE_SESSION_SPENT: 'average session spent',
  MONTHLY_APP_LAUNCH: 'monthly app launch',
  DEVICE_ADDED: 'device added by wifi scan or manually',
  DIAGNOSTICS_SENT: 'diagnostics sent',
  HOW_TO_GUIDES_LIKED: 'how-to guides liked',
  TROUBLESHOOT_RESOLVED_ISSUE: 'issue resolved using troubleshoot',
  SPEED_CHECK_COMPLETE: 'speed check complete thrice monthly',
} as const;

/**
 * The union of the texts above, under the same name as the object. Callers can therefore import
 * the type alone and pass a literal such as 'monthly app launch'. The texts are also what the
 * history stores: after a change to one, an entry stored earlier in the month no longer matches
 * and that moment can ask again.
 */
export type ReviewTrigger = (typeof ReviewTrigger)[keyof typeof ReviewTrigger];

/**
 * Returns a function, so the event is built anew each time a rating is tracked and not when this
 * module loads.
 */
const displayed = (sourceEvent: string) => (): AnalyticsEvent => ({
  name: 'In app rating displayed',
  extras: { 'Source event': sourceEvent },
  extraTrackers: [intercomAnalyticsTracker],
});

/**
 * The source event is worded separately from the trigger: 'antivirus issue resolved' is reported
 * as 'Malwares resolved'. These constants must stay above `ratingEvents`, which reads them while
 * the module loads.
 */
const MalwareIssuesResolvedAppRatingEvent = displayed('Malwares resolved');
/**
 * The menu opens the store without a prompt, so its event has a name of its own, and neither a
 * source event nor the extra tracker.
 */
const AppRatingDisplayViaSettingsEvent = (): AnalyticsEvent => ({ name: 'Redirect to store' });
const BackupCompleteAppRatingEvent = displayed('Backup Completed');
const RestoreCompleteAppRatingEvent = displayed('Restore Completed');
const DiagnosticAppDataUsagePrimaryActionTappedAppRatingEvent = displayed(
  'App data usage diagnostic primary action tapped',
);
const DiagnosticBatteryConsumptionPrimaryActionTappedAppRatingEvent = displayed(
  'Battery consumption diagnostic primary action tapped',
);
const ClaimsFeedbackSubmittedAppRatingEvent = displayed('Claims feedback submitted');
const PolicyDocumentViewedAppRatingEvent = displayed('Policy document viewed');
const TrackClaimAppRatingEvent = displayed('Track a claim');
/**
 * Belongs to the trigger that `startSessionDurationCounter` passes when its timer runs out.
 */
const AverageSessionSpentAppRatingEvent = displayed('Average Session spent');
/**
 * Belongs to 'monthly app launch', which `triggerAppRating` passes when the month's count equals
 * the server's number.
 */
const MonthlyAppLaunchCountAppRatingEvent = displayed('Monthly App Launch count');

/** What analytics learns when a moment has asked; the other moments ask without an event. */
export const ratingEvents: Partial<Record<ReviewTrigger, () => AnalyticsEvent>> = {
  [ReviewTrigger.MALWARE_ISSUES_RESOLVED]: MalwareIssuesResolvedAppRatingEvent,
  [ReviewTrigger.MENU_RATE_US]: AppRatingDisplayViaSettingsEvent,
  [ReviewTrigger.BACKUP_COMPLETE]: BackupCompleteAppRatingEvent,
  [ReviewTrigger.RESTORE_COMPLETE]: RestoreCompleteAppRatingEvent,
  [ReviewTrigger.APP_DATA_USAGE_DIAGNOSTIC_PRIMARY_ACTION]:
    DiagnosticAppDataUsagePrimaryActionTappedAppRatingEvent,
  [ReviewTrigger.BATTERY_CONSUMPTION_DIAGNOSTIC_PRIMARY_ACTION]:
    DiagnosticBatteryConsumptionPrimaryActionTappedAppRatingEvent,
  [ReviewTrigger.CLAIMS_FEEDBACK_SUBMITTED]: ClaimsFeedbackSubmittedAppRatingEvent,
  [ReviewTrigger.POLICY_DOCUMENT_VIEWED]: PolicyDocumentViewedAppRatingEvent,
  [ReviewTrigger.TRACK_CLAIM]: TrackClaimAppRatingEvent,
  [ReviewTrigger.AVERAGE_SESSION_SPENT]: AverageSessionSpentAppRatingEvent,
  [ReviewTrigger.MONTHLY_APP_LAUNCH]: MonthlyAppLaunchCountAppRatingEvent,
};
