import { useState } from 'react';
import { urlWithQBHParams } from '@/HomeTab/urlWithQBHParams';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { techSupportListContent } from '@/techSupport/listContents';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { isWebAddress } from '@/ui/web/pageMessage';
import { MyBenefitsView } from './MyBenefitsView';
import { type BenefitKey, getMyBenefits } from './myBenefits';

export function MyBenefitsScreen() {
  const navigation = useAppNavigation();
  const { closeButtonColor } = useTheme().colors;
  const [isSupportShown, setSupportShown] = useState(false);
  const cards = useFeatures().planCardsFeature?.cards ?? [];
  const servicesUrl = cards.filter(({ type }) => type === 'SERVICES').at(-1)?.url;

  const actions: Record<BenefitKey, (() => void) | undefined> = {
    agent: () => setSupportShown(true),
    protection: () => navigation.navigate('ProtectionDetailsScreen'),
    services: isWebAddress(servicesUrl)
      ? () => navigation.navigate('QBHPortal', { uri: urlWithQBHParams(servicesUrl) })
      : undefined,
  };
  const benefits = getMyBenefits().flatMap((benefit) => {
    const onPress = actions[benefit.icon];
    return onPress ? [{ ...benefit, onPress }] : [];
  });

  return (
    <>
      <MyBenefitsView benefits={benefits} />
      <DeviceSupportModal
        visible={isSupportShown}
        openListProps={techSupportListContent(closeButtonColor)}
        onDismiss={() => setSupportShown(false)}
      />
    </>
  );
}
