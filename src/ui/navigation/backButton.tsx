import { HeaderBackButton, type HeaderBackButtonProps } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { localize } from '@/localization/localize';
import { isBrowser } from '@/platform/operatingSystem';
import { navigationRef } from '@/services/navigation/navigationRef';
import { useBackDisplayMode } from '../header/useBackDisplayMode';
import { lineIcon } from '../icons/icon';
import { useTheme } from '../theme/ThemeProvider';

const label = localize('BUTTON')('Back');
const ArrowIcon = lineIcon(ArrowLeft);

/** Phones hold a picture of it. Browsers would fetch that when it is first due, and show none without a network. */
const drawnArrow: HeaderBackButtonProps['backImage'] = ({ tintColor }) => (
  <ArrowIcon fill={String(tintColor)} style={{ margin: 3 }} />
);

/** `onBack` stands in place of the step back. */
export function BackButton({ onBack, ...look }: HeaderBackButtonProps & { onBack?: () => void }) {
  const { headerTintColor } = useTheme().colors;
  const displayMode = useBackDisplayMode();
  return (
    <HeaderBackButton
      {...look}
      label={label}
      accessibilityLabel={label}
      displayMode={displayMode}
      backImage={isBrowser ? drawnArrow : undefined}
      tintColor={headerTintColor}
      onPress={() => (onBack ? onBack() : navigationRef.goBack())}
    />
  );
}

/** The first screen of a stack within a stack has no back button of its own. */
export const backButton: NativeStackNavigationOptions = {
  headerLeft: (look) => <BackButton {...look} />,
};
