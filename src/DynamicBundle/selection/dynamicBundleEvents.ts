/*
 * Builds the analytics events of the service bundle flow. These functions only make the event; the
 * caller hands it to analytics.trackEvent, as the service cards do. The event names and the keys
 * under extras are what gets reported, so renaming one changes the recorded data.
 */
import { eventWith } from '@/services/analytics/eventMakers';
import type { AnalyticsEvent } from '@/services/analytics/events';

// `Which` is the `analyticsName` of a service or a bundle, or "Custom"; `From` names the screen.
const aboutFrom =
  (name: string) =>
  (Which: string, From: string): AnalyticsEvent => ({ name, extras: { Which, From } });

export const ServiceSelectionStartedEvent = (): AnalyticsEvent => ({ name: 'Service selection started' });
export const CustomizeServicesTappedEvent = (): AnalyticsEvent => ({ name: 'Customize services tapped' });

export const ServiceBundleSelectedEvent = eventWith('Service bundle selected', 'Which');
export const ViewServiceBundleEvent = eventWith('View service bundle tapped', 'Which');
export const ViewServiceEvent = eventWith('View service tapped', 'Which');
export const ServiceTappedEvent = eventWith('Service tapped', 'Which');
export const ExternalLinkEvent = eventWith('Open external link', 'Which');

/**
 * For example, ServiceSelectedEvent('Personal Grenvik', 'Service selection') gives the extras {
 * Which: 'Personal Grenvik', From: 'Service selection' }.
 */
export const EditServiceSelectionEvent = aboutFrom('Edit service selection');
export const ServiceSelectedEvent = aboutFrom('Service selected');
export const ServiceUnselectedEvent = aboutFrom('Service unselected');

interface CompletedSelection {
  bundleAnalyticsName: string;
  selectedServices: string[];
  removedServices: string[];
  addedServices: string[];
}

/**
 * Maps the field names to the reported ones; the lists go in unchanged, even when empty.
 */
export const ServiceSelectionCompleteEvent = (selection: CompletedSelection): AnalyticsEvent => ({
  name: 'Service selection complete',
  extras: {
    Bundle: selection.bundleAnalyticsName,
    Services: selection.selectedServices,
    Removed: selection.removedServices,
    Added: selection.addedServices,
  },
});
