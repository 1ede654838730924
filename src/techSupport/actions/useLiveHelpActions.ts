/*
 * Counts each tap in analytics and then opens the number's `uri`. Tracking comes first, so the tap
 * is recorded even when no call follows. If opening is refused, an alert that is given the number
 * takes over, and the caller sees no rejection.
 */
import type { ParsedPhoneNumber } from '@/config/features/parsers/phoneNumber';
import { links } from '@/platform/links';
import { useAnalytics } from '@/services/analytics/analytics';
import { CarrierSupportCallTappedEvent, ClaimsCallTappedEvent } from '../supportEvents';
import { alertCarrierUnreachable, alertLiveHelpUnreachable } from './callAlerts';

/** Dials the lines beside live help. A device that can't dial shows the number. */
export function useLiveHelpActions() {
  const analytics = useAnalytics();
  return {
    onCarrierCall(carrierName: string, phoneNumber: ParsedPhoneNumber): void {
      analytics.trackEvent(CarrierSupportCallTappedEvent());
      links.openURL(phoneNumber.uri).catch(() => alertCarrierUnreachable(carrierName, phoneNumber));
    },
    onClaimsCall(phoneNumber: ParsedPhoneNumber): void {
      analytics.trackEvent(ClaimsCallTappedEvent());
      links.openURL(phoneNumber.uri).catch(() => alertLiveHelpUnreachable(phoneNumber));
    },
  };
}
