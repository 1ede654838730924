/*
 * Draws two tilted sheets with a shield and lines of text, alone or set in a scene with sparkles.
 * Documents gives bare SVG pieces, so it needs a drawing around it, as Scene provides.
 */
import { G, Path, Rect } from 'react-native-svg';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, line, Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { Shield } from '@/ui/illustrations/pieces/signs';

/** The papers of a plan, in the middle of a scene. */
export function Documents() {
  const colors = usePictureColors();
  // Shared by both sheets. The back one is placed 10 further right and 8 lower, which leaves its
  // edge in view.
  const sheet = { width: 100, height: 134, rx: 9 };
  return (
    <G transform="rotate(-6 130 110)">
      <Rect x={88} y={42} {...sheet} fill={colors.soft} />
      <Rect x={78} y={34} {...sheet} fill={colors.white} stroke={colors.light} strokeWidth={2} />
      <Shield x={128} y={72} size={42} />
      <Path d="M96 112h64M96 128h64M96 144h38" stroke={colors.light} strokeWidth={7} {...line} />
    </G>
  );
}

export function DocumentsPicture() {
  const { soft } = usePictureColors();
  return (
    <Scene width={196} height={154}>
      <Backdrop />
      <Documents />
      <Sparkle x={216} y={70} size={22} color={soft} />
      <Sparkle x={54} y={120} size={14} color={soft} />
    </Scene>
  );
}
