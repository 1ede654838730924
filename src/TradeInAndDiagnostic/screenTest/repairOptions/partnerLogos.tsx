/*
 * Draws the two repair partners' logos as vector images, so they need no image files and stay
 * sharp at any density.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { keepsSize } from '@/ui/icons/icon';

/**
 * The shapes use coordinates from 0 to 64, so a changed width or height scales them while a
 * changed viewBox crops or shifts them.
 */
const frame = { width: 64, height: 64, viewBox: '0 0 64 64', style: keepsSize };
/**
 * Strokes only: a fill would close the open letter shapes.
 */
const letters = { fill: 'none', stroke: '#fff', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const RepairChainLogo = () => (
  <Svg {...frame}>
    <Rect width={64} height={64} rx={14} fill="#B3202C" />
    <Path
      d="M9 22h11L9 38h11M25 28a6.5 6.5 0 0 1 13 0v4a6.5 6.5 0 0 1-13 0ZM33 34l6 6M45 22v16m10-16v16m-10-8h10"
      strokeWidth={3}
      {...letters}
    />
    <Path d="M9 48h13l3-4 4 8 3-4h23" strokeWidth={2} {...letters} />
  </Svg>
);

export const RetailPartnerLogo = () => (
  <Svg {...frame}>
    <Circle cx={32} cy={32} r={32} fill="#12605A" />
    <Path d="M22 17v30m0-11c3-9 18-10 18 0v11" strokeWidth={6} {...letters} />
    <Circle cx={43} cy={19} r={4} fill="#FFC53D" />
  </Svg>
);
