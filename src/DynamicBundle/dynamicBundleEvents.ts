/*
 * Builds the analytics events of the service choice as plain objects; sending them is left to the
 * caller. Events that differ just in name come from two small factories, so their extras have the
 * same shape.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

// `Which` is the `analyticsName` of a service or a bundle, or "Custom"; `From` names the screen.
const about =
  (name: string) =>
  (Which: string): AnalyticsEvent => ({ name, extras: { Which } });
/**
 * The name is bound when the module loads, the rest at the call:
 * EditServiceSelectionEvent('Custom', 'Onboarding') has the name 'Edit service selection' and the
 * extras Which 'Custom' and From 'Onboarding'.
 */
const aboutFrom =
  (name: string) =>
  (Which: string, From: string): AnalyticsEvent => ({ name, extras: { Which, From } });

export const ServiceSelectionStartedEvent = (): AnalyticsEvent => ({ name: 'Service selection started' });
export const CustomizeServicesTappedEvent = (): AnalyticsEvent => ({ name: 'Customize services tapped' });

export const ServiceBundleSelectedEvent = about('Service bundle selected');
export const ViewServiceBundleEvent = about('View service bundle tapped');
export const ViewServiceEvent = about('View service tapped');
export const ServiceTappedEvent = about('Service tapped');
export const ExternalLinkEvent = about('Open external link');

export const EditServiceSelectionEvent = aboutFrom('Edit service selection');
export const ServiceSelectedEvent = aboutFrom('Service selected');
export const ServiceUnselectedEvent = aboutFrom('Service unselected');

/**
 * The caller works out what was added and removed; the event compares nothing itself.
 */
interface CompletedSelection {
  bundleAnalyticsName: string;
  selectedServices: string[];
  removedServices: string[];
  addedServices: string[];
}

/**
 * Going from antivirus and yvk to yvk and backup5 reports antivirus as removed and backup5 as
 * added, while yvk stands under Services alone.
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
