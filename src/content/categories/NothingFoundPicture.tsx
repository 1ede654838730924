/*
 * Draws the illustration for a device without content from shared pieces and a few paths of its
 * own, coloured by the theme. Later shapes cover earlier ones, so the order matters: the glass
 * lies over the phone, and its lens over the start of its handle.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { operatingSystem } from '@/platform/operatingSystem';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** A phone of the user's system with an empty page, under a magnifying glass. */
export function NothingFoundPicture() {
  const { primary, svgAccentColor } = useTheme().colors;
  const { light, soft, white } = usePictureColors();
  return (
    <Scene width={152} height={120}>
      <Backdrop />
      <Phone x={86} y={28} width={80} system={operatingSystem}>
        <Rect
          x={12}
          y={26}
          width={56}
          height={40}
          rx={6}
          fill="none"
          stroke={soft}
          strokeWidth={2}
          strokeDasharray="5 4"
        />
        <Path d="M14 82h50M14 94h36M14 106h44" stroke={light} strokeWidth={5} strokeLinecap="round" />
      </Phone>
      <Path d="m198 150 26 26" stroke={primary} strokeWidth={13} strokeLinecap="round" />
      <Circle cx={174} cy={126} r={32} fill={white} stroke={primary} strokeWidth={8} />
      <Path
        d="M164 118a10 10 0 1 1 15 9c-3 2-5 3-5 7m0 10v.1"
        fill="none"
        stroke={primary}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Sparkle x={58} y={84} size={24} color={svgAccentColor} />
      <Sparkle x={210} y={58} size={16} color={soft} />
    </Scene>
  );
}
