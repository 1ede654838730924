/*
 * Renders a drawing's paths as an SVG of the given size, scaled from the 48 by 48 grid. Limbs are
 * painted first and details last, so the body covers the limbs' ends and the details lie on top.
 */
import Svg, { G, Path } from 'react-native-svg';
import { keepsSize } from '@/ui/icons/icon';
import type { Drawing } from './drawing';

interface DrawingViewProps {
  drawing: Drawing;
  size: number;
  fill: string;
  outline: string;
  accent: string;
}

export const DrawingView = ({
  drawing: [body, details, limbs],
  size,
  fill,
  outline,
  accent,
}: DrawingViewProps) => (
  <Svg width={size} height={size} viewBox="0 0 48 48" style={keepsSize} aria-hidden>
    <G fill="none" strokeWidth={1.4} strokeLinecap="round" strokeLinejoin="round">
      {limbs && <Path d={limbs} stroke={outline} strokeWidth={2} />}
      <Path d={body} fill={fill} stroke={outline} />
      <Path d={details} stroke={accent} />
    </G>
  </Svg>
);
