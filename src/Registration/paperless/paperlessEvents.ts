/*
 * Builds the analytics events for the paperless choice, with a new object for each call. Those
 * made through alsoToChat also name intercomAnalyticsTracker as an extra tracker; the tap on yes
 * is the one that doesn't.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';

// The blanks and the small letter belong to the names: the reports know them so.
const alsoToChat = (name: string) => (): AnalyticsEvent => ({
  name,
  extraTrackers: [intercomAnalyticsTracker],
});

export const YesPaperlessTappedEvent = (): AnalyticsEvent => ({ name: ' Yes to paperless tapped' });
export const NoPaperlessTappedEvent = alsoToChat(' No to paperless tapped');

export const AuthorizedAccountHolderTappedEvent = alsoToChat(
  ' Authorized account holder for opt-in selected',
);
export const UnAuthorizedAccountHolderTappedEvent = alsoToChat(
  ' Not authorized account holder for opt-in selected',
);
/**
 * Opting out has names of its own, so the same answer about the account holder can be told apart
 * from opting in.
 */
export const AuthorizedAccountHolderOptOutTappedEvent = alsoToChat(
  ' authorized account holder for opt-out selected',
);
export const UnAuthorizedAccountHolderOptOutTappedEvent = alsoToChat(
  ' Not authorized account holder for opt-out selected',
);
