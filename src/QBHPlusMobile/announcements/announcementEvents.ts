/*
 * Builds the analytics events for an announcement, which both carry its id; the shown event also
 * tells whether there was a button to tap.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';
import type { FeatureAnnouncement } from './featureAnnouncements';

export const FeatureAnnouncementShownEvent = ({ id, buttonInfo }: FeatureAnnouncement): AnalyticsEvent => ({
  name: 'Feature announcement shown',
  extras: { Which: id, HasAction: buttonInfo !== undefined },
});

export const FeatureAnnouncementActionTappedEvent = ({ id }: FeatureAnnouncement): AnalyticsEvent => ({
  name: 'Feature announcement action tapped',
  extras: { Which: id },
});
