import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { usePictureColors } from '../../ui/illustrations/pieces/pictureColors';

/**
 * The ground of a card's picture, in the tenant's colour. What it shows stands at the right, where the card leaves it
 * uncovered, always equally large: about 60 points wide and 90 high around the origin.
 */
export function CardScene({ children }: PropsWithChildren) {
  const { main, white } = usePictureColors();
  return (
    <View style={[styles.ground, { backgroundColor: main }]}>
      <Svg width={170} height={260} viewBox="-98 -130 170 260" style={styles.scene} aria-hidden>
        <Circle cx={52} cy={-70} r={58} fill={white} opacity={0.12} />
        <Circle cx={-30} cy={76} r={78} fill={white} opacity={0.12} />
        {children}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { width: '100%', height: '100%', overflow: 'hidden' },
  scene: { position: 'absolute', right: 0, top: '50%', marginTop: -130 },
});
