/*
 * Draws the header's title as a heading and moves the screen reader to it on focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useRef } from 'react';
import { type HostInstance, Text } from 'react-native';
import { isIOS } from '@/platform/operatingSystem';
import { AccessibleView } from '../accessibility/AccessibleView';
import { setAccessibilityFocus } from '../accessibility/setAccessibilityFocus';
import { useTheme } from '../theme/ThemeProvider';

/** Takes the screen reader's focus each time its screen comes to the front. */
export function HeaderTitle({ children }: { children?: ReactNode }) {
  const { colors, textStyles } = useTheme();
  const { fontSize, fontWeight } = textStyles.navigationTitle;
  const title = useRef<HostInstance>(null);
  // The delay is 250 milliseconds on iOS and zero elsewhere. The constant callback ties the effect
  // to the screen's focus; a new one on each render would pull the reader back to the title again
  // and again.
  useFocusEffect(useCallback(() => setAccessibilityFocus(title, isIOS ? 250 : 0), []));
  return (
    <AccessibleView>
      <Text
        ref={title}
        accessible
        accessibilityRole="header"
        allowFontScaling={false}
        style={{ fontSize, fontWeight, color: colors.onNavigationBar }}
      >
        {children}
      </Text>
    </AccessibleView>
  );
}
