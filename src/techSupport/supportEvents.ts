/*
 * Builds the analytics records for the support button, its coach mark and the ways to get help.
 * Each function returns a new plain object and sends nothing; the caller passes it on. Events
 * about an escalation also name an extra tracker.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';

/** The analysts see these in the chat service. */
const escalation = (name: string): AnalyticsEvent => ({ name, extraTrackers: [intercomAnalyticsTracker] });

export const EscalationCallTappedEvent = () => escalation('Escalation call tapped');
export const ChatTappedEvent = () => escalation('Chat tapped');
export const EscalationScreenDismissedEvent = () => escalation('Escalation screen dismissed');

export const CarrierSupportCallTappedEvent = (): AnalyticsEvent => ({ name: 'Carrier support call tapped' });
export const ClaimsCallTappedEvent = (): AnalyticsEvent => ({ name: 'Claims call tapped' });

/**
 * The capitalised parameters become the reported keys, so renaming one changes the data. Undefined
 * ones are left out, while an empty string stays: ('My devices', '') gives both keys.
 */
export const TechSupportFABTappedEvent = (From?: string, Device?: string): AnalyticsEvent => ({
  name: 'Tech support FAB tapped',
  extras: { ...(From !== undefined && { From }), ...(Device !== undefined && { Device }) },
});

export const TechSupportCoachMarkShown = (): AnalyticsEvent => ({
  name: 'Coachmark shown',
  extras: { Which: 'Tech support coachmark' },
});

export const ScheduleSmartDeviceSetupAppointmentTapped = (): AnalyticsEvent => ({
  name: 'Schedule smart device setup appointment tapped',
});

/**
 * An empty list of options is still reported; only a missing one is left out.
 */
export const SupportOptionViewedEvent = (
  Which: string,
  From: string,
  AvailableSupportOptions?: readonly string[],
): AnalyticsEvent => ({
  name: 'Support option viewed',
  extras: { Which, From, ...(AvailableSupportOptions && { AvailableSupportOptions }) },
});
