/*
 * Draws a bullet before its children, in a row. Screen readers skip the bullet, and `bulletStyle`
 * changes it alone: the children bring their own text component and style.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Body } from './typography';

const bullet = '•';

export const UnorderedListItem = ({
  bulletStyle,
  children,
}: PropsWithChildren<{ bulletStyle?: StyleProp<TextStyle> }>) => (
  <View style={styles.row}>
    <Body aria-hidden style={[styles.bullet, bulletStyle]}>
      {bullet}
    </Body>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 8 },
  bullet: { marginHorizontal: 8 },
});
