import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { localize } from '@/localization/localize';
import { isBrowser, isIOS } from '@/platform/operatingSystem';
import { useScreenReader } from '../accessibility/useScreenReader';
import { BackButton } from '../navigation/backButton';
import { getFontBasedScale } from '../text/getFontBasedScale';
import { isDarkThemeEnable } from '../theme/isDarkThemeEnable';
import { useTheme } from '../theme/ThemeProvider';
import { HeaderTitle } from './HeaderTitle';
import { useBackDisplayMode } from './useBackDisplayMode';

const back = localize('BUTTON')('Back');

/** As on a phone, where the bar has no room for larger text: browsers would enlarge it with the rest. */
const keepsSize = isBrowser ? ({ textSizeAdjust: 'none' } as object) : undefined;

/** A title that is too long for one line takes a second one. */
const wraps = isBrowser
  ? ({ whiteSpace: 'normal', lineHeight: 22, maxHeight: 44, textAlign: isIOS ? 'center' : 'left' } as object)
  : undefined;

/** A phone's own bar has its button; the browser's would be called "Go back" in every language. */
const browserBackButton: NativeStackNavigationOptions['headerLeft'] = ({ canGoBack, ...look }) =>
  canGoBack && <BackButton {...look} />;

/** What every stack of the app starts from. */
export function useDefaultScreenOptions(): NativeStackNavigationOptions {
  const { colors, fontFamily } = useTheme();
  const { navigationBar, onNavigationBar, barStyle } = colors;
  const isScreenReaderOn = useScreenReader();
  const scale = getFontBasedScale(0.5);
  const backDisplayMode = useBackDisplayMode();
  return useMemo(
    () => ({
      headerStyle: { backgroundColor: navigationBar, ...(scale !== 1 && { height: 90 * scale }) },
      headerShadowVisible: false,
      // The dark colours say "dark-content" for their buttons' sake; on their dark bar it couldn't be read.
      statusBarStyle: barStyle === 'dark-content' && !isDarkThemeEnable() ? 'dark' : 'light',
      headerTintColor: onNavigationBar,
      headerTitleStyle: { fontFamily, ...keepsSize, ...wraps },
      headerBackTitleStyle: { fontFamily, ...keepsSize },
      headerTitleAlign: isIOS ? 'center' : 'left',
      headerBackTitle: back,
      ...(isBrowser && { headerLeft: browserBackButton }),
      headerBackButtonDisplayMode: backDisplayMode,
      animation: 'ios_from_right',
      ...(isScreenReaderOn && { headerTitle: focusedTitle }),
    }),
    [navigationBar, onNavigationBar, barStyle, fontFamily, isScreenReaderOn, scale, backDisplayMode],
  );
}

const focusedTitle = ({ children }: { children: string }) => <HeaderTitle>{children}</HeaderTitle>;
