import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';

/**
 * The ground of a card's picture; plain, as it shows through the text box. The subject, 76 points wide and 88 high
 * around the origin, shrinks to the room that the box leaves at the right, above the chevron.
 */
export function CardScene({ children }: PropsWithChildren) {
  return (
    <View style={[styles.ground, { backgroundColor: usePictureColors().cardGround }]}>
      <View style={styles.room}>
        <Svg width="100%" height="100%" viewBox="-37 -44 76 88" aria-hidden>
          {children}
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { width: '100%', height: '100%' },
  // Below the middle, as the picture is raised until the screen is scrolled.
  room: {
    position: 'absolute',
    top: '17%',
    bottom: '8%',
    left: '71.5%',
    right: 0,
    paddingLeft: 14,
    paddingRight: 10,
    paddingBottom: 16,
  },
});
