import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G } from 'react-native-svg';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';

/**
 * The ground of a card's picture, in the tenant's colour. What it shows stands at the right, where the card leaves it
 * uncovered, always equally large: about 70 points wide and 90 high around the origin. It stands below the middle, as
 * the picture is raised until the screen is scrolled.
 */
export function CardScene({ children }: PropsWithChildren) {
  const { main, white } = usePictureColors();
  return (
    <View style={[styles.ground, { backgroundColor: white }]}>
      <View style={[styles.tint, { backgroundColor: main }]} />
      <Svg width={200} height={260} viewBox="-137 -130 200 260" style={styles.scene} aria-hidden>
        <Circle cx={56} cy={-74} r={60} fill={white} opacity={0.14} />
        <Circle cx={-40} cy={84} r={84} fill={white} opacity={0.14} />
        <G transform="scale(0.9)">{children}</G>
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { width: '100%', height: '100%', overflow: 'hidden' },
  tint: { ...StyleSheet.absoluteFill, opacity: 0.82 },
  scene: { position: 'absolute', right: 0, top: '57%', marginTop: -130 },
});
