/*
 * Sets a fixed 32-point icon beside body text in one row.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '@/ui/icons/icon';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** A text led by an icon in the brand's colour. */
export const IconRow = ({ Icon, children }: PropsWithChildren<{ Icon: IconComponent }>) => (
  <View style={styles.row}>
    <Icon width={32} height={32} fill={useTheme().colors.primary} />
    <Body style={styles.text}>{children}</Body>
  </View>
);

/**
 * `flex: 1` gives the text the width left by icon and gap, so a long text wraps beside the icon
 * instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  text: { flex: 1 },
});
