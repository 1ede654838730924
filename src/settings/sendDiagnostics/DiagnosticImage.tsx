/*
 * Draws a decorative picture, hidden from screen readers, partly in the colours of the theme and
 * partly in fixed ones. SVG paints shapes in the order they are written, so the pulse has to come
 * after the filled lens, which would hide it. The numbers fit together: the lens spans 57 to 127
 * across (92 ± 35), and the pulse runs inside it from 59 to 125.
 */
import Svg, { Circle, G, Path } from 'react-native-svg';
import { usePictureHeight } from '@/ui/illustrations/usePictureHeight';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** A magnifying glass that feels the pulse of a phone. */
export function DiagnosticImage() {
  const { sendDiagnosticColor, primaryMain, backgroundColor } = useTheme().colors;
  return (
    <Svg width={184} height={usePictureHeight(145)} viewBox="0 0 184 145" aria-hidden>
      <G opacity={0.3}>
        <Path d="M42 118h100v24H42Z" fill="#d8d8d8" />
        <Path
          d="M42 142V23A20 20 0 0 1 62 3h60a20 20 0 0 1 20 20v119M80 16h24M3 142h178"
          fill="none"
          stroke={sendDiagnosticColor}
          strokeWidth={6}
          strokeLinecap="round"
        />
      </G>
      <Path d="m117 93 14 14" stroke="#CCE4F1" strokeWidth={8} />
      <Path d="m131 107 20 20" stroke="#99C9E3" strokeWidth={14} strokeLinecap="round" />
      <G stroke={primaryMain} strokeLinecap="round" strokeLinejoin="round">
        <Circle cx={92} cy={68} r={35} fill={backgroundColor} strokeWidth={5} />
        <Path d="M59 68h17l7-17 13 35 8-18h21" fill="none" strokeWidth={4} />
      </G>
    </Svg>
  );
}
