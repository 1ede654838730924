import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '../accessibility/Touchable';

/** A phrase to press inside a run of text; its text sits on the line of the others. */
export const InlineLink = ({ onPress, children }: { onPress?: () => void; children: ReactNode }) => (
  <Touchable style={styles.link} onPress={onPress}>
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  link: { marginTop: 1, marginBottom: -3 },
});
