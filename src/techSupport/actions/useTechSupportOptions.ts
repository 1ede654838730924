/*
 * Gathers live support, claims, the policy line and the carrier's line into one description of the
 * support button. The result holds the options, the phone details behind two of them, and the
 * texts for the ways to reach an analyst.
 */
import { useMemo } from 'react';
import { useFeatures } from '@/services/features/features';
import { TechSupportOption } from '../techSupportOption';
import { useLiveSupportCall, useLiveSupportChat } from './liveSupportActions';
import { useLiveHelpState } from './useLiveHelpState';

/**
 * Gives a list of one or none, so spreading it adds the item or leaves no gap. `holds` is judged
 * by truthiness, so null and undefined count as no.
 */
const when = <Item>(holds: unknown, item: Item): Item[] => (holds ? [item] : []);

/** What the support button offers, in the order of its speed dial. */
export function useTechSupportOptions(isInPrivacyTab = false) {
  const { claimFilingFeature, isClaimsViaSupportFeatureEnabled, techSupportFeature } = useFeatures();
  const isCallLive = useLiveSupportCall().state === 'enabled';
  const isChatLive = useLiveSupportChat().state === 'enabled';
  const { carrierInfo, policySupportInfo } = useLiveHelpState();
  const hasClaims = claimFilingFeature !== null && isClaimsViaSupportFeatureEnabled;
  const appointmentUrl = techSupportFeature?.appointmentUrl;

  return useMemo(() => {
    // These three decide whether the carrier is offered. With none of them, the privacy tab still
    // gets its own option, so the list is then PRIVACY alone.
    const ownOptions = [
      ...when(isCallLive || isChatLive, TechSupportOption.DEVICE),
      ...when(hasClaims, TechSupportOption.CLAIMS),
      ...when(policySupportInfo, TechSupportOption.POLICY),
    ];
    // The carrier's line alone is no reason for a button.
    const offeredCarrier = ownOptions.length > 0 ? carrierInfo : null;
    return {
      options: [
        ...ownOptions,
        ...when(offeredCarrier, TechSupportOption.CARRIER),
        ...when(isInPrivacyTab, TechSupportOption.PRIVACY),
      ],
      carrierInfo: offeredCarrier,
      policySupportInfo,
      availableSupportOptions: [
        ...when(isCallLive, 'Tap to talk'),
        ...when(isChatLive, 'Tap to chat'),
        ...when(appointmentUrl, 'Smart device setup'),
      ],
    };
  }, [isCallLive, isChatLive, hasClaims, carrierInfo, policySupportInfo, appointmentUrl, isInPrivacyTab]);
}
