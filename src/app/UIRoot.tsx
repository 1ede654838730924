/*
 * Draws the navigation and what surrounds it, and ties the app's theme to the navigation library
 * and to the platform. It needs the theme provider above it. The splash screen stays until the
 * navigation container reports that it is ready, so the first thing seen after it is a screen.
 */
import { DefaultTheme, LinkingContext, NavigationContainer } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { longName } from '@/config/nativeTenantValues';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { useRequestNotificationPermissions } from '@/diagnostics/useRequestNotificationPermissions';
import { showAppColors } from '@/platform/appColors';
import { splashScreen } from '@/platform/splashScreen';
import { navigationRef } from '@/services/navigation/navigationRef';
import { AccessibleView } from '@/ui/accessibility/AccessibleView';
import { isDarkThemeEnable as isDark } from '@/ui/theme/isDarkThemeEnable';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { links, noLinking, showAddress } from './navigation/linkingOptions';
import { findInTabs } from './navigation/openInTab';
import { RootNavigator } from './navigation/RootNavigator';
import { useBackButton } from './navigation/useBackButton';
import { RootListeners } from './RootListeners';

/**
 * React Navigation expects these four font entries in a theme; here its bold is weight 600 and its
 * heavy 700.
 */
const systemFont = (fontWeight: '400' | '500' | '600' | '700') => ({ fontFamily: 'System', fontWeight });
const systemFonts = {
  regular: systemFont('400'),
  medium: systemFont('500'),
  bold: systemFont('600'),
  heavy: systemFont('700'),
};

export function UIRoot() {
  const { colors, isDarkThemeEnable } = useTheme();
  // Memoized so that the container gets a new theme only when the colours or the dark setting
  // change, not on each render.
  const theme = useMemo(
    () => ({
      ...DefaultTheme,
      dark: isDarkThemeEnable,
      colors: { ...DefaultTheme.colors, background: colors.backgroundColor },
      fonts: systemFonts,
    }),
    [colors, isDarkThemeEnable],
  );
  useRequestNotificationPermissions();
  useBackButton();
  useEffect(
    () => showAppColors({ brandColor: colors.primary, scheme: isDark() ? 'dark' : 'light' }),
    [colors],
  );
  // The container gets noLinking, while the inner LinkingContext gives links to everything under
  // RootNavigator, since the nearest provider wins. RootListeners stands outside the container,
  // and a screen without a title, or with an empty one, shows longName as the document title.
  return (
    <AccessibleView role="main" style={styles.app}>
      <RootListeners />
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        linking={noLinking}
        onReady={onReady}
        onStateChange={showAddress}
        onUnhandledAction={findInTabs}
        documentTitle={{ formatter: (options) => options?.title || longName }}
      >
        <LinkingContext value={links}>
          <RootNavigator />
        </LinkingContext>
      </NavigationContainer>
    </AccessibleView>
  );
}

/**
 * onStateChange reports changes only, so the address of the first screen is shown from here.
 */
function onReady(): void {
  showAddress();
  hideSplashScreen();
}

function hideSplashScreen(): void {
  const { splashScreenDelay } = whiteLabelConfiguration;
  // A delay of 0 or none at all hides the splash screen at once, without a timer.
  if (splashScreenDelay) setTimeout(splashScreen.hide, splashScreenDelay);
  else splashScreen.hide();
}

const styles = StyleSheet.create({ app: { flex: 1 } });
