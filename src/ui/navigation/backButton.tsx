import { HeaderBackButton, type HeaderBackButtonProps } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { localize } from '@/localization/localize';
import { navigationRef } from '@/services/navigation/navigationRef';
import { useBackDisplayMode } from '../header/useBackDisplayMode';
import { useTheme } from '../theme/ThemeProvider';

const label = localize('BUTTON')('Back');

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
      tintColor={headerTintColor}
      onPress={() => (onBack ? onBack() : navigationRef.goBack())}
    />
  );
}

/** The first screen of a stack within a stack has no back button of its own. */
export const backButton: NativeStackNavigationOptions = {
  headerLeft: (look) => <BackButton {...look} />,
};
