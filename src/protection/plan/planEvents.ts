/*
 * Builds the analytics events of the plan's screens, each with a fixed name and one extra that
 * tells which fee, link or document was tapped.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

export const FeeTappedEvent = (name: string): AnalyticsEvent => ({
  name: 'Fee tapped',
  extras: { Name: name },
});

export type MoreInformationKey = 'Coverage Doc' | 'Coverage FAQ' | 'Store Locator';

export const MoreInformationItemTapped = (which: MoreInformationKey): AnalyticsEvent => ({
  name: 'More info tapped',
  extras: { Which: which },
});

/**
 * The position counts from zero in the order on the screen.
 */
export const CoverageDocumentTapped = (position: number): AnalyticsEvent => ({
  name: 'Coverage document tapped',
  extras: { Position: position },
});
