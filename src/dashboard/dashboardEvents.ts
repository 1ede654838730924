/*
 * Builds the dashboard's analytics events, which differ in their name and carry one detail, Which.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

/**
 * Takes the name first and the detail later: tappedOn('Tools card tapped')('a') gives that name
 * with extras { Which: 'a' }.
 */
const tappedOn =
  (name: string) =>
  (which: string): AnalyticsEvent => ({ name, extras: { Which: which } });

export const DeviceHelpCardTappedEvent = tappedOn('Device Help card tapped');
export const FileClaimCardTappedEvent = tappedOn('File a claim card tapped');
export const ViewPlanCardTappedEvent = tappedOn('View your plan card tapped');
export const AdditionalToolsCardTappedEvent = tappedOn('Tools card tapped');
/**
 * Stands for an opened screen, not a tap, but has the same shape.
 */
export const FileClaimNotEnrolledEvent = tappedOn('Non enrolled file claim screen opened');
export const FileClaimEnrolledEvent = tappedOn('Enrolled file claim screen opened');
export const ProtectionNotEnrolledEvent = tappedOn('Non enrolled protection screen opened');
export const ProtectionEnrolledEvent = tappedOn('Enrolled protection screen opened');
