/*
 * Shows pictures of the first few benefits in a dashboard card; they are fetched through
 * useAnswer, and the row holds just the plus sign until they come.
 */
import { Image } from 'react-native';
import { getEnrolledBenefits } from '@/extras/enrolledBenefits';
import { useAnswer } from '@/services/helpers/useAnswer';
import { styled, theme } from '@/ui/theme/styled';
import { DashboardCardType } from '../stack/dashboardCardType';
import { CardFrame, type DashboardCardProps } from './CardFrame';
import { IconRow } from './IconRow';

/**
 * ExtraCard has the same type, so both share a picture and a destination.
 */
const type = DashboardCardType.EXTRA_CARD;
const none = { benefits: [] };

/** The benefits of the plan in which the user is enrolled. */
export function ExtraBenefitsCard({ onPress, ...texts }: DashboardCardProps) {
  const [{ benefits }] = useAnswer(getEnrolledBenefits, none);
  // Five benefits give the first three, in the order received. A null iconUrl becomes undefined
  // and leaves the plain tile.
  const icons = benefits.slice(0, 3).map(({ id, iconUrl }) => ({
    key: id,
    icon: <BenefitPicture source={{ uri: iconUrl ?? undefined }} accessibilityIgnoresInvertColors />,
  }));
  return (
    <CardFrame {...texts} type={type} verticalParallaxAmount={0.1} onPress={() => onPress(type)}>
      <IconRow icons={icons} canWrap />
    </CardFrame>
  );
}

const BenefitPicture = styled(Image, {
  width: 45,
  height: 44,
  borderRadius: 10,
  backgroundColor: theme.colors.backgroundPrimaryLight,
});
