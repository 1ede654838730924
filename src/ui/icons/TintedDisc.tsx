import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

interface TintedDiscProps {
  size: number;
  color: string;
}

/** A round ground for a sign, in a tint of the sign's own colour. */
export const TintedDisc = ({ size, color, children }: PropsWithChildren<TintedDiscProps>) => (
  <View aria-hidden style={[styles.holder, { width: size, height: size }]}>
    <View style={[styles.disc, { borderRadius: size / 2, backgroundColor: color }]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  holder: { alignItems: 'center', justifyContent: 'center' },
  disc: { ...StyleSheet.absoluteFill, opacity: 0.14 },
});
