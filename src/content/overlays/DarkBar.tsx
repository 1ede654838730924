/*
 * Draws a dark bar with a message, announced as an alert, and puts the caller's children below it;
 * whether and how long it shows is up to the owner.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Announced } from '@/ui/accessibility/Announced';

/** A message that lies over the screen's bottom edge. */
export function DarkBar({ message, children }: PropsWithChildren<{ message: string }>) {
  return (
    <View style={styles.bar}>
      <Announced as={Text} accessibilityRole="alert" style={styles.message}>
        {message}
      </Announced>
      {children}
    </View>
  );
}

/**
 * Absolute placement takes the bar out of the layout, so it covers what lies there instead of
 * pushing it up.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 12,
    alignSelf: 'center',
    width: '95%',
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#303340',
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.3)',
  },
  message: { color: 'white', fontSize: 15, lineHeight: 20 },
});
