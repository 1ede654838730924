/*
 * Sets its children as one item of a bulleted list, with the dot hidden from screen readers and
 * wrapped lines kept clear of it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body } from '@/ui/text/typography';

const dot = '•';

export const Bullet = ({ children }: PropsWithChildren) => (
  <View style={styles.row}>
    <Body aria-hidden>{dot}</Body>
    <Body style={styles.text}>{children}</Body>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingStart: 4 },
  text: { flex: 1 },
});
