/*
 * Draws an envelope, an arrow and a phone with a tick badge as vector shapes in the theme's
 * picture colours. Later shapes are painted over earlier ones, so their order matters. The
 * envelope is drawn at its own origin, then tilted by 6 degrees and moved to 44, 84 as a group.
 * Its flap runs from 3, 4 down to 42, 34 and up to 81, 4, so the tip sits at the middle of the 84
 * wide body.
 */
import { G, Path, Rect } from 'react-native-svg';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { TickBadge } from '@/ui/illustrations/pieces/signs';
import { usePictureHeight } from '@/ui/illustrations/usePictureHeight';

/** A letter that arrives on a phone. */
export function PaperlessPicture() {
  // The shapes take their colours from here, so the picture follows the palette without fixed
  // values.
  const colors = usePictureColors();
  return (
    <Scene width={230} height={usePictureHeight(180)} size={[280, 220]}>
      <Backdrop />
      <Phone x={142} y={28} width={80}>
        <Rect x={14} y={40} width={52} height={66} rx={5} fill={colors.pale} />
        <Path
          d="M22 54h26M22 66h36M22 78h36M22 90h22"
          stroke={colors.soft}
          strokeWidth={5}
          strokeLinecap="round"
        />
        <Rect x={20} y={122} width={40} height={14} rx={7} fill={colors.main} />
      </Phone>
      <G transform="translate(44 84) rotate(-6)">
        <Rect width={84} height={58} rx={6} fill={colors.soft} />
        <Path d="m3 4 39 30L81 4" stroke={colors.white} strokeWidth={4} fill="none" strokeLinejoin="round" />
      </G>
      <Path
        d="M92 66c10-18 26-24 42-22m0 0-9-7m9 7-8 8"
        stroke={colors.main}
        strokeWidth={4}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <TickBadge x={222} y={168} size={38} />
      <Sparkle x={64} y={52} size={18} color={colors.soft} />
    </Scene>
  );
}
