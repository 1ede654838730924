/*
 * Draws the enrolled benefits as cards with a remote icon and a title, and hands the pressed
 * benefit to `onClick`.
 */
import { Image, View } from 'react-native';
import type { EnrolledBenefit } from '../enrolledBenefits';
import { ToolCard, ToolRow } from '../parts/ToolCard';

interface Handler {
  onClick: (benefit: EnrolledBenefit) => void;
}

export function EnrolledBenefitIcon({ benefit, size }: { benefit: EnrolledBenefit; size: number }) {
  // The box is also drawn without an icon, so the titles stay aligned. `!!` below matters for an
  // empty `iconUrl`: a bare string inside a View is an error in React Native.
  const box = { width: size, height: size };
  return (
    <View aria-hidden style={box}>
      {!!benefit.iconUrl && (
        <Image
          accessibilityIgnoresInvertColors
          source={{ uri: benefit.iconUrl }}
          resizeMode="contain"
          style={box}
        />
      )}
    </View>
  );
}

const EnrolledBenefitCard = ({ benefit, onClick }: Handler & { benefit: EnrolledBenefit }) => (
  <ToolCard onPress={() => onClick(benefit)}>
    <ToolRow icon={<EnrolledBenefitIcon benefit={benefit} size={65} />} name={benefit.title} />
  </ToolCard>
);

/**
 * `id` serves as the key, so it has to be unique in the list.
 */
export const EnrolledBenefits = ({ benefits, onClick }: Handler & { benefits: EnrolledBenefit[] }) =>
  benefits.map((benefit) => <EnrolledBenefitCard key={benefit.id} benefit={benefit} onClick={onClick} />);
