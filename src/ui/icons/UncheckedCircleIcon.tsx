/*
 * Draws a ring with a filled inside; its stroke reaches 13 from the centre, so the 28-unit box
 * doesn't clip it.
 */
import Svg, { Circle } from 'react-native-svg';

interface UncheckedCircleIconProps {
  /** Of the ring. */
  fill?: string;
  /** Of the inside. */
  color?: string;
}

export const UncheckedCircleIcon = ({ fill = '#000', color = '#fff' }: UncheckedCircleIconProps) => (
  <Svg width={28} height={28} viewBox="0 0 28 28">
    <Circle cx={14} cy={14} r={12} stroke={fill} strokeWidth={2} fill={color} />
  </Svg>
);
