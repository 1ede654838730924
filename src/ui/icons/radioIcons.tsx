/*
 * Draws a radio button: a ring, and when selected a dot that leaves 3 units free inside the ring.
 */
import Svg, { Circle } from 'react-native-svg';
import { keepsSize } from './icon';

export const RadioIcon = ({ fill, isSelected }: { fill: string; isSelected: boolean }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" style={keepsSize}>
    <Circle cx={12} cy={12} r={9} stroke={fill} strokeWidth={2} fill="none" />
    {isSelected && <Circle cx={12} cy={12} r={5} fill={fill} />}
  </Svg>
);
