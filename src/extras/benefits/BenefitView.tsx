/*
 * Lays out the tools section: a heading, then the dynamic bundle or the feature benefits, then the
 * enrolled benefits. Presses aren't handled here but go to the callbacks from the parent.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { Benefit } from '@/config/benefits';
import { SelectedServicesView } from '@/DynamicBundle/SelectedServicesView';
import { localize } from '@/localization/localize';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import type { DynamicCardHelperBtnType } from '../backupCard/HelperButton';
import type { EnrolledBenefit } from '../enrolledBenefits';
import { Benefits } from './BenefitCard';
import { EnrolledBenefits } from './EnrolledBenefitCard';

interface BenefitViewProps {
  featureBenefits: Benefit[];
  enrolledBenefit?: EnrolledBenefit[];
  onClick: (benefit: Benefit) => void;
  onEnrolledBenefitClick: (benefit: EnrolledBenefit) => void;
  /**
   * Despite its name it receives every helper button of the backup card; the argument tells which
   * one was pressed.
   */
  onBackgroundPhotoBackNow: (button: DynamicCardHelperBtnType) => void;
}

/**
 * `memo` compares props by identity, so it saves renders only if the parent keeps the same arrays
 * and callbacks. The hooks inside can still cause a render.
 */
export const BenefitView = memo(function BenefitView({
  featureBenefits,
  enrolledBenefit = [],
  onClick,
  onEnrolledBenefitClick,
  onBackgroundPhotoBackNow,
}: BenefitViewProps) {
  const navigation = useAppNavigation();
  // A bundle replaces the feature benefits, even when that list isn't empty.
  const hasBundle = useFeatures().dynamicBundleFeature !== null;
  // The heading is dropped only when all three sources are empty; a bundle alone is enough to keep
  // the section.
  if (featureBenefits.length === 0 && !hasBundle && enrolledBenefit.length === 0) return null;
  return (
    <Block>
      <Heading accessibilityRole="header">
        {localize('LABEL')('All your included tools in one place.')}
      </Heading>
      {hasBundle ? (
        <SelectedServicesView navigation={navigation} />
      ) : (
        <Benefits
          benefits={featureBenefits}
          onClick={onClick}
          onbackUpHelperBtnClick={onBackgroundPhotoBackNow}
        />
      )}
      <EnrolledBenefits benefits={enrolledBenefit} onClick={onEnrolledBenefitClick} />
    </Block>
  );
});

const Block = styled(View, { backgroundColor: theme.colors.lightBackground });
const Heading = styled(Title2, { margin: 16, marginTop: 20 });
