/*
 * Decides which optional dashboard cards show, and draws them with their texts. On each render the
 * hook reads the features, the state of the protection report, the tenant's configuration and the
 * sign-in, and returns functions that close over these values. The caller gives a function the
 * parallax value for its card and gets back an element or null. The cards share the one onPress
 * that the hook was given.
 */
import type { ReactElement } from 'react';
import { isSundrelEnabled } from '@/config/buildSwitches';
import { longName } from '@/config/nativeTenantValues';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { useSignedInUser } from '@/services/account/useAppInstall';
import { useFeatures } from '@/services/features/features';
import { useProtectionReportFeature } from '@/services/protection/useProtectionReportFeature';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { AnimatedNumber } from '@/ui/screen/parallax';
import type { DashboardCardProps } from '../cards/CardFrame';
import { ExtraBenefitsCard } from '../cards/ExtraBenefitsCard';
import { ExtraCard } from '../cards/ExtraCard';
import { FileClaimCard } from '../cards/FileClaimCard';
import { ProtectionCard } from '../cards/ProtectionCard';
import { ProtectionReportCard } from '../cards/ProtectionReportCard';

/**
 * Comes through a dynamic import, unlike the other cards, which are static imports of this module.
 */
const SundrelCard = lazyScreen(() => import('../cards/SundrelCard'), 'SundrelCard', null);

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * These texts are looked up once, when the module loads, and not again on a render.
 */
const coverages = {
  title: title('Sundrel'),
  subHeader: label('View your selected services and modify them here.'),
};
const fileClaim = {
  title: title('File a Claim'),
  subHeader: label('Start your claim for your device here.'),
};
const plan = {
  title: title('View Your Plan'),
  subHeader: label('Access your protection plan and service fee/deductible.'),
};
const extras = {
  title: title('Discover Additional Extras'),
  subHeader: label('Learn what else you have access to.'),
};
/**
 * Keeps the subheader of extras. The title stands after the spread, so it replaces the one from
 * there.
 */
const tools = { ...extras, title: title('Discover Additional Tools') };
const report = {
  title: title('Protection Report'),
  subHeader: label('See how {{appName}} is protecting you!', { appName: longName }),
};

/** The cards that depend on the tenant and the feature set; nothing in place of one that doesn't show. */
export function useDashboardCardView(
  protectionReportDataAvailable: boolean,
  onPress: DashboardCardProps['onPress'],
) {
  const { avastFeature, speedTestFeature, synchronossFeature } = useFeatures();
  const { shouldShowProtectionReportToolsCard } = useProtectionReportFeature();
  const { isProtectionFeatureEnabled, isEnrolledBenefitsEnabled } = whiteLabelConfiguration;
  const isSignedIn = useSignedInUser() !== undefined;
  return {
    // The build switch alone isn't enough: without a signed-in user the place stays empty.
    showSundrelCard: (parallaxY: AnimatedNumber): ReactElement | null =>
      isSundrelEnabled && isSignedIn ? (
        <SundrelCard {...coverages} parallaxY={parallaxY} onPress={onPress} />
      ) : null,

    showFileClaimCard: (parallaxY: AnimatedNumber): ReactElement | null =>
      isProtectionFeatureEnabled ? (
        <FileClaimCard {...fileClaim} parallaxY={parallaxY} onPress={onPress} />
      ) : null,

    // A null coverageDate doesn't hide the card; it is handed on, so the card has to cope with a
    // missing date.
    showProtectionCard: (parallaxY: AnimatedNumber, coverageDate: string | null): ReactElement | null =>
      isProtectionFeatureEnabled ? (
        <ProtectionCard {...plan} parallaxY={parallaxY} onPress={onPress} coverageDate={coverageDate} />
      ) : null,

    // One place for three cards, and the first match wins, so the order of the checks is the order
    // of precedence. If the report is wanted but its data isn't available, the choice falls
    // through: a tenant with enrolled benefits then gets ExtraBenefitsCard.
    showToolsOrProtectionReportCard(parallaxY: AnimatedNumber): ReactElement | null {
      const common = { parallaxY, onPress };
      if (shouldShowProtectionReportToolsCard && protectionReportDataAvailable) {
        return <ProtectionReportCard {...report} {...common} />;
      }
      if (isEnrolledBenefitsEnabled) return <ExtraBenefitsCard {...extras} {...common} />;
      // One of the three features is enough for the tools card.
      if (avastFeature || speedTestFeature || synchronossFeature) return <ExtraCard {...tools} {...common} />;
      return null;
    },
  };
}
