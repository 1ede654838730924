/*
 * Draws its children in a white rounded box with a light shadow. The same content goes into a
 * plain view or, when there is an `onPress`, into a touchable.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../accessibility/Touchable';

interface CardProps {
  onPress?: () => void;
  /** Lies above the children. */
  overlay?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function FlatCard({ onPress, overlay, style, testID, children }: PropsWithChildren<CardProps>) {
  // The overlay is a later sibling in the same flow. It covers the children only if it is
  // positioned absolutely; otherwise it stands below them.
  const content = (
    <View style={styles.content}>
      {children}
      {overlay}
    </View>
  );
  if (!onPress) {
    return (
      <View style={[styles.card, style]} testID={testID}>
        {content}
      </View>
    );
  }
  return (
    <Touchable onPress={onPress} style={[styles.card, style]} testID={testID}>
      {content}
    </Touchable>
  );
}

/**
 * `content` does the clipping, since on iOS `overflow: 'hidden'` on `card` would cut off its
 * shadow.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 13,
    backgroundColor: 'white',
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 1,
    shadowOpacity: 0.5,
    elevation: 1,
  },
  content: { borderRadius: 8, overflow: 'hidden' },
});
