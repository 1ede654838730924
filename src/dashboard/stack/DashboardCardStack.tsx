/*
 * Draws the dashboard's cards and decides where a tap on them leads. DeviceCard and the cards from
 * useDashboardCardView share one handler, onPress, which looks up the card's action in a table,
 * runs it and then reports the tap. A tap on the claim card while the features are still loading
 * is remembered in isClaimWaiting, and an effect repeats it when the loading ends.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { launchFileAClaim } from '@/claims/launchFileAClaim';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { useFeatureLoading } from '@/services/features/useFeatureLoading';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { ProtectionCardTapped } from '@/services/protection/protectionEvents';
import { useProtectionDetails } from '@/services/protection/useProtectionDetails';
import { useProtectionReportData } from '@/services/protection/useProtectionReportData';
import { ErrorView } from '@/ui/screen/ErrorView';
import { type AnimatedNumber, calcParallax } from '@/ui/screen/parallax';
import { DeviceCard } from '../cards/DeviceCard';
import { DashboardCardType } from './dashboardCardType';
import { useCardTapReports } from './useCardTapReports';
import { useDashboardCardView } from './useDashboardCardView';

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
  const loading = useFeatureLoading();
  const [isClaimWaiting, setClaimWaiting] = useState(false);
  const { shouldShowCard, firstCoverageDate, policy, friendlyModelName } = useProtectionDetails();
  const report = useCardTapReports(analytics, claimFilingFeature, shouldShowCard);

  const openPlan = () => {
    analytics.trackEvent(ProtectionCardTapped());
    // ProtectionScreen takes the policy as a parameter, so shouldShowCard alone is not enough to
    // open it. The tap has been tracked by now in either case.
    if (!shouldShowCard || !policy) return navigation.navigate('NotEnrolledProtectionScreen');
    navigation.navigate('ProtectionScreen', { friendlyModelName: friendlyModelName ?? undefined, policy });
  };

  // Built anew in each render, so the actions see the current features and policy. A type without
  // an entry, such as PRIVACY_CARD, opens nothing here but is still reported.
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
    // Only the features tell whether the customer is enrolled.
    const mustWait = type === DashboardCardType.FILE_CLAIM_CARD && loading.state === 'Loading';
    // Set on each tap, not just on the claim card's: a tap on another card meanwhile drops the
    // waiting claim, which would otherwise open over the screen chosen since.
    setClaimWaiting(mustWait);
    if (mustWait) return;
    // Opening comes before reporting, and the tests compare the tracked names in that order.
    open[type]?.();
    report(type);
  };

  // As an effect event it sees the latest render's onPress, and with it the features that have
  // just arrived. When they are loaded, onPress no longer waits: it clears the flag and opens the
  // claim. After an error the wait ends without opening anything, and ErrorView stands in the
  // card's place.
  const endWaiting = useEffectEvent(() => {
    if (loading.state === 'Loaded') onPress(DashboardCardType.FILE_CLAIM_CARD);
    else setClaimWaiting(false);
  });
  useEffect(() => {
    if (isClaimWaiting && loading.state !== 'Loading') endWaiting();
  }, [isClaimWaiting, loading.state]);

  const cards = useDashboardCardView(useProtectionReportData(), onPress);
  // Kept between renders, so the cards hold on to one animated value until scrollPosition itself
  // changes.
  const parallaxY = useMemo(() => calcParallax(scrollPosition, 500), [scrollPosition]);
  return (
    <>
      {cards.showSundrelCard(parallaxY)}
      <DeviceCard {...deviceHelp} parallaxY={parallaxY} onPress={onPress} />
      {loading.state === 'Error' ? (
        <ErrorView retryAction={loading.retry} />
      ) : (
        cards.showFileClaimCard(parallaxY)
      )}
      {cards.showProtectionCard(parallaxY, firstCoverageDate)}
      {cards.showToolsOrProtectionReportCard(parallaxY)}
    </>
  );
}
