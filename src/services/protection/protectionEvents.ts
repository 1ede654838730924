import type { AnalyticsEvent } from '../analytics/events';
import { intercomAnalyticsTracker } from '../analytics/intercomAnalyticsTracker';

export const ProtectionCardTapped = (): AnalyticsEvent => ({
  name: 'Protection tapped',
  extraTrackers: [intercomAnalyticsTracker],
});

const itemTapped = (item: string) => (): AnalyticsEvent => ({
  name: 'Protection item tapped',
  extras: { Which: item },
});

export const ProtectionFileClaimItemTappedEvent = itemTapped('File a claim');
export const ProtectionTrackClaimItemTappedEvent = itemTapped('Track a claim');
