/*
 * Wraps a screen in an error boundary that draws an alert and a retry button in place of what
 * failed. `routeScreens` passes it as the `layout` of each route, so the boundary lies inside the
 * navigator, and a failure replaces the content of one screen and not the navigator around it.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton, LightBorderedButton } from '../buttons/PillButtons';
import { ErrorBoundary } from '../screen/ErrorBoundary';
import { Body } from '../text/typography';

interface ScreenLayout {
  children: ReactElement;
  navigation: { canGoBack: () => boolean; goBack: () => void };
  /**
   * Only an explicit `false` brings the Back button. When this is absent the stack draws its
   * header, which has a way back already.
   */
  options: { headerShown?: boolean };
}

/** The layout of every screen: one that can't be drawn leaves the user its header, the tabs and all other screens. */
export const guardScreen = ({ children, navigation, options }: ScreenLayout) => (
  <ErrorBoundary
    failure={(retry) => (
      <View style={styles.screen}>
        <Body accessibilityRole="alert">{localize('LABEL')('An error occurred')}</Body>
        <DarkButton title={localize('BUTTON')('Try Again')} onPress={retry} />
        {options.headerShown === false && navigation.canGoBack() && (
          <LightBorderedButton title={localize('BUTTON')('Back')} onPress={navigation.goBack} />
        )}
      </View>
    )}
  >
    {children}
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
});
