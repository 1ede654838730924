/*
 * Draws the picture of the agreement in a space of 280 by 220 units, whatever width and height the
 * caller gives. Later shapes are painted over earlier ones, so their order matters.
 */
import { Path, Rect } from 'react-native-svg';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { Shield, TickBadge } from '@/ui/illustrations/pieces/signs';

interface PictureProps {
  width: number;
  height: number;
}

/** Documents under a shield. */
export function ConsentPicture(room: PictureProps) {
  const colors = usePictureColors();
  // The rear sheet is tilted by 8 degrees around its own centre: 62 + 104 / 2 = 114 and 42 + 140 /
  // 2 = 112. The third line has a dot instead of a tick: a square of 14 with corners of 7, centred
  // at 96, 138.
  return (
    <Scene {...room} size={[280, 220]}>
      <Backdrop />
      <Rect
        x={62}
        y={42}
        width={104}
        height={140}
        rx={10}
        fill={colors.soft}
        transform="rotate(-8 114 112)"
      />
      <Rect x={74} y={34} width={108} height={148} rx={10} fill={colors.white} />
      <Path d="M92 58h52" stroke={colors.main} strokeWidth={8} strokeLinecap="round" />
      {[86, 112, 138].map((y) => (
        <Path key={y} d={`M114 ${y}h48`} stroke={colors.light} strokeWidth={7} strokeLinecap="round" />
      ))}
      <TickBadge x={96} y={86} size={16} />
      <TickBadge x={96} y={112} size={16} />
      <Rect x={89} y={131} width={14} height={14} rx={7} fill={colors.light} />
      <Shield x={192} y={142} size={84} />
      <Sparkle x={212} y={62} size={24} color={colors.soft} />
      <Sparkle x={46} y={150} size={16} color={colors.soft} />
    </Scene>
  );
}
