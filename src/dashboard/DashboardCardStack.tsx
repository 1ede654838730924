/*
 * Draws the device card followed by the cards that useDashboardCardView supplies, and decides
 * where a tap on each one leads. A card hands its DashboardCardType to onPress, which looks the
 * type up in a table of destinations, goes there and then reports the tap. The plan's details and
 * the claim feature choose between the enrolled and the not-enrolled screens. One parallax value,
 * derived from the scroll position, is shared by the whole stack.
 */
import { useMemo } from 'react';
import { launchFileAClaim } from '@/claims/launchFileAClaim';
import { ProtectionCardTapped } from '@/HomeTab/protectionEvents';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { useProtectionDetails } from '@/services/protection/useProtectionDetails';
import { type AnimatedNumber, calcParallax } from '@/ui/screen/parallax';
import { DeviceCard } from './cards/DeviceCard';
import { DashboardCardType } from './dashboardCardType';
import { onHandlePressEvent } from './onHandlePressEvent';
import { useProtectionReportData } from './protectionReport/useProtectionReportData';
import { useDashboardCardView } from './useDashboardCardView';

/**
 * Evaluated once, when the module loads, not on each render.
 */
const deviceHelp = {
  title: localize('TITLE')('Device Help'),
  subHeader: localize('LABEL')('Learn how to solve all of your device frustrations.'),
};

interface DashboardCardStackProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  /** How far the screen is scrolled; the cards' pictures move with it. */
  scrollPosition: AnimatedNumber;
}

export function DashboardCardStack({ navigation, scrollPosition }: DashboardCardStackProps) {
  const analytics = useAnalytics();
  const { claimFilingFeature } = useFeatures();
  const { shouldShowCard, firstCoverageDate, policy, friendlyModelName } = useProtectionDetails();
  const report = onHandlePressEvent(analytics, claimFilingFeature, shouldShowCard);

  // Tracks the tap before it chooses a screen, so both outcomes are counted. ProtectionScreen
  // needs a policy: if the card should show but the policy is missing, the user still lands on the
  // not-enrolled screen.
  const openPlan = () => {
    analytics.trackEvent(ProtectionCardTapped());
    if (!shouldShowCard || !policy) return navigation.navigate('NotEnrolledProtectionScreen');
    navigation.navigate('ProtectionScreen', { friendlyModelName: friendlyModelName ?? undefined, policy });
  };

  const open: Partial<Record<DashboardCardType, () => void>> = {
    [DashboardCardType.DEVICE_CARD]: () =>
      navigation.navigate('DeviceStackNavigator', { screen: 'PostRegistrationScreen' }),
    [DashboardCardType.FILE_CLAIM_CARD]: () =>
      claimFilingFeature
        ? launchFileAClaim(navigation, claimFilingFeature, 'Dashboard')
        : navigation.navigate('NotEnrolledClaimScreen'),
    [DashboardCardType.PROTECTION_CARD]: openPlan,
    [DashboardCardType.EXTRA_CARD]: () =>
      navigation.navigate('ToolsStackNavigator', { screen: 'ExtraScreen' }),
    [DashboardCardType.SUNDREL]: () => navigation.navigate('ReviewSelections'),
  };
  const onPress = (type: DashboardCardType) => {
    // A type without an entry in the table opens nothing, yet the tap is still reported.
    open[type]?.();
    report(type);
  };

  const cards = useDashboardCardView(useProtectionReportData(), onPress);
  // Memoized so that the cards keep the same parallax value until another scrollPosition object
  // comes in.
  const parallaxY = useMemo(() => calcParallax(scrollPosition, 500), [scrollPosition]);
  return (
    <>
      <DeviceCard {...deviceHelp} parallaxY={parallaxY} onPress={onPress} />
      {cards.showFileClaimCard(parallaxY)}
      {cards.showProtectionCard(parallaxY, firstCoverageDate)}
      {cards.showToolsOrProtectionReportCard(parallaxY)}
    </>
  );
}
