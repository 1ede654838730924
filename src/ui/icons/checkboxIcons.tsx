/*
 * Draws the two states of a checkbox in the same 24-unit box.
 */
import Svg, { Path, Rect } from 'react-native-svg';
import { keepsSize } from './icon';

export const TickedSquare = ({ fill }: { fill: string }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" style={keepsSize}>
    <Path
      fill={fill}
      fillRule="evenodd"
      d="M6 3h12a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3Zm.69 10.11 4.05 4.05 6.81-7.7-1.5-1.32-5.39 6.1-2.55-2.55Z"
    />
  </Svg>
);

/**
 * The stroke straddles the edge, so the square spans 3 to 21, as the ticked one does, and nothing
 * jumps on a change.
 */
export const EmptySquare = ({ fill }: { fill: string }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" style={keepsSize}>
    <Rect x={4} y={4} width={16} height={16} rx={2} stroke={fill} strokeWidth={2} fill="none" />
  </Svg>
);
