/*
 * Draws a cracked, tilted phone and, over its edge, a shield with a tick. SVG paints in document
 * order, so the shield has to come after the phone and the tick after the shield. The cracks are a
 * child of the phone, while the shield is placed in the scene itself. The picture is hidden from
 * screen readers.
 */
import { View } from 'react-native';
import { Path } from 'react-native-svg';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, line, Scene } from '@/ui/illustrations/pieces/Scene';
import { usePictureHeight } from '@/ui/illustrations/usePictureHeight';

/** A broken phone in good hands. */
export function ClaimPicture() {
  const colors = usePictureColors();
  // 198 suits the width of 252: both are nine tenths of the scene's 280 by 220.
  const height = usePictureHeight(198);
  return (
    <View aria-hidden>
      <Scene width={252} height={height} size={[280, 220]}>
        <Backdrop />
        <Phone x={88} y={30} width={76} tilt={-8}>
          <Path
            d="M72 26 55 40l-5 22-20 6-12 22-14 4M50 62l12 16 10 3M55 40 42 32M30 68l-9-11M62 78l-4 16"
            stroke={colors.soft}
            strokeWidth={2.6}
            {...line}
          />
        </Phone>
        <Path
          d="M190 98c10 8 21 12 33 13v26c0 24-13 41-33 50-20-9-33-26-33-50v-26c12-1 23-5 33-13Z"
          fill={colors.main}
          stroke={colors.pale}
          strokeWidth={6}
        />
        <Path d="m175 142 11 11 20-23" stroke={colors.white} strokeWidth={7} {...line} />
      </Scene>
    </View>
  );
}
