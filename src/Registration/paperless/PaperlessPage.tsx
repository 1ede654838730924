/*
 * Gives the paperless screens a common scrolling page with the theme's background and even gaps
 * between the children.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/ui/theme/ThemeProvider';

export function PaperlessPage({ children }: PropsWithChildren) {
  const { colors } = useTheme();
  // Added to the bottom padding so the last button clears the system's bar: an inset of 34 gives
  // 46, in place of the general 24.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={{ backgroundColor: colors.backgroundColor }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 12 }]}
    >
      {children}
    </ScrollView>
  );
}

/**
 * With flexGrow a short page still fills the height, which lets a growing child centre itself.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 24, rowGap: 16 },
});
