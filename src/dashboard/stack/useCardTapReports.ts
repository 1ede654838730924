/*
 * Turns a tap on a dashboard card into its analytics events. On each render the hook builds a
 * table from card type to a throttled reporter, and the function it returns looks up the tapped
 * type there. What the claim and protection reporters send depends on the hook's arguments as they
 * were at that render.
 */
import type { ClaimFilingFeature } from '@/config/features/featureTypes';
import type { AnalyticsWrapper } from '@/services/analytics/analytics';
import { DashboardCardType } from './dashboardCardType';
import {
  AdditionalToolsCardTappedEvent,
  DeviceHelpCardTappedEvent,
  FileClaimCardTappedEvent,
  FileClaimEnrolledEvent,
  FileClaimNotEnrolledEvent,
  ProtectionEnrolledEvent,
  ProtectionNotEnrolledEvent,
  ViewPlanCardTappedEvent,
} from './dashboardEvents';
import { useDebounce } from './useDebounce';

const place = 'Dashboard';
const interval = 2000;

/** Reports taps on cards, for each kind of card at most once within the interval. */
export function useCardTapReports(
  analytics: AnalyticsWrapper,
  claimFilingFeature: ClaimFilingFeature | null,
  shouldShowCard: boolean,
): (type: DashboardCardType) => void {
  // Each entry calls a hook, so all of them must run on every render in the same order; none can
  // be made conditional.
  const reports: Partial<Record<DashboardCardType, () => void>> = {
    [DashboardCardType.DEVICE_CARD]: useDebounce(
      () => analytics.trackEvent(DeviceHelpCardTappedEvent(place)),
      interval,
    ),
    [DashboardCardType.FILE_CLAIM_CARD]: useDebounce(() => {
      // Without the claim feature a tap sends one event; with it, two, the enrolment before the
      // tap.
      if (!claimFilingFeature) return analytics.trackEvent(FileClaimNotEnrolledEvent(place));
      analytics.trackEvent(FileClaimEnrolledEvent(place));
      analytics.trackEvent(FileClaimCardTappedEvent(place));
    }, interval),
    [DashboardCardType.PROTECTION_CARD]: useDebounce(() => {
      const OpenedEvent = shouldShowCard ? ProtectionEnrolledEvent : ProtectionNotEnrolledEvent;
      analytics.trackEvent(OpenedEvent(place));
      analytics.trackEvent(ViewPlanCardTappedEvent(place));
    }, interval),
    [DashboardCardType.EXTRA_CARD]: useDebounce(
      () => analytics.trackEvent(AdditionalToolsCardTappedEvent(place)),
      interval,
    ),
  };
  // A type without an entry is ignored.
  return (type) => reports[type]?.();
}

/** @offered The name that it is also known by; a hook is called by its `use…` name. */
export { useCardTapReports as onHandlePressEvent };
