import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { localize } from '@/localization/localize';
import { isBrowser, isIOS } from '@/platform/operatingSystem';
import { useScreenReader } from '../accessibility/useScreenReader';
import { getFontBasedScale } from '../text/getFontBasedScale';
import { useTheme } from '../theme/ThemeProvider';
import { HeaderTitle } from './HeaderTitle';

const back = localize('BUTTON')('Back');

/** As on a phone, where the bar has no room for larger text: browsers would enlarge it with the rest. */
const keepsSize = isBrowser ? ({ textSizeAdjust: 'none' } as object) : undefined;

/** What every stack of the app starts from. */
export function useDefaultScreenOptions(): NativeStackNavigationOptions {
  const { colors, fontFamily } = useTheme();
  const { navigationBar, onNavigationBar } = colors;
  const isScreenReaderOn = useScreenReader();
  const scale = getFontBasedScale(0.5);
  return useMemo(
    () => ({
      headerStyle: { backgroundColor: navigationBar, ...(scale !== 1 && { height: 90 * scale }) },
      headerShadowVisible: false,
      headerTintColor: onNavigationBar,
      headerTitleStyle: { fontFamily, ...keepsSize },
      headerBackTitleStyle: { fontFamily, ...keepsSize },
      headerTitleAlign: isIOS ? 'center' : 'left',
      headerBackTitle: back,
      headerBackButtonDisplayMode: isIOS ? 'default' : 'minimal',
      animation: 'ios_from_right',
      ...(isScreenReaderOn && { headerTitle: focusedTitle }),
    }),
    [navigationBar, onNavigationBar, fontFamily, isScreenReaderOn, scale],
  );
}

const focusedTitle = ({ children }: { children: string }) => <HeaderTitle>{children}</HeaderTitle>;
