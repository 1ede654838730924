/*
 * Draws a small rounded button in the theme's colours that navigates to one given route when
 * pressed.
 */
import { StyleSheet } from 'react-native';
import type { RouteName } from '@/config/routes';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface PillButtonProps {
  /**
   * Comes as a prop from the screen that sets the header, and needs no more than navigate.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
  /**
   * Opened without parameters, so it has to be a route that can do without them.
   */
  location: RouteName;
  text: string;
}

/** A small button in a header that opens a screen. */
export function PillButton({ navigation, location, text }: PillButtonProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      onPress={() => navigation.navigate(location)}
      style={[styles.pill, { backgroundColor: colors.white }]}
    >
      <Headline style={{ color: colors.primary }}>{text}</Headline>
    </Touchable>
  );
}

/**
 * A radius of half the height makes the ends round.
 */
const styles = StyleSheet.create({
  pill: { height: 24, borderRadius: 12, paddingHorizontal: 12, justifyContent: 'center' },
});
