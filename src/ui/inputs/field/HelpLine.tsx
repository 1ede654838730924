import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTheme } from '../../theme/ThemeProvider';

/** A line of small text under a field, which keeps its place while it is empty. */
export function HelpLine({ color, children }: PropsWithChildren<{ color?: string }>) {
  const { colors } = useTheme();
  return (
    <View style={styles.line}>
      {children ? (
        <Text style={[styles.text, { color: color ?? colors.defaultTextColor }]}>{children}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 16, flexShrink: 1 },
  text: { fontSize: 12, lineHeight: 16 },
});
