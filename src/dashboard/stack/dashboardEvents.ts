/*
 * Names the analytics events for tapped cards and for the screens that they open, all made by
 * eventWith with the same second argument. The stack's tests compare these names as plain text, so
 * a new wording must be changed there too.
 */
import { eventWith } from '@/services/analytics/eventMakers';

export const DeviceHelpCardTappedEvent = eventWith('Device Help card tapped', 'Which');
export const FileClaimCardTappedEvent = eventWith('File a claim card tapped', 'Which');
export const ViewPlanCardTappedEvent = eventWith('View your plan card tapped', 'Which');
export const AdditionalToolsCardTappedEvent = eventWith('Tools card tapped', 'Which');
export const FileClaimNotEnrolledEvent = eventWith('Non enrolled file claim screen opened', 'Which');
export const FileClaimEnrolledEvent = eventWith('Enrolled file claim screen opened', 'Which');
export const ProtectionNotEnrolledEvent = eventWith('Non enrolled protection screen opened', 'Which');
export const ProtectionEnrolledEvent = eventWith('Enrolled protection screen opened', 'Which');
