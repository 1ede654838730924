/*
 * Draws the icons of the plan cards as vector graphics in two colours from the caller: fill for
 * the shapes and accent for the details on them. Each icon is wrapped in Drawing, which sets its
 * size and coordinates. Later elements cover earlier ones, so the order within an icon is part of
 * the picture.
 */
import type { ComponentType, PropsWithChildren } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { line } from '@/ui/illustrations/pieces/Scene';

interface PlanIconProps {
  fill: string;
  /** Of the lines on the filled shapes. */
  accent: string;
}

/**
 * A component that takes only fill fits as well, which is how MovingIcon can stand in the same
 * table as the others.
 */
export type PlanIcon = ComponentType<PlanIconProps>;

/** Lines that stand back behind the others. */
const faint = 0.68;

/**
 * The viewBox is as large as the element, so one unit of a path is one unit of layout. A smaller
 * width therefore narrows the space and doesn't shrink the drawing: with 53, shapes have to stay
 * between x 0 and 53. The icon is hidden from screen readers; the card's label stands beside it.
 */
const Drawing = ({ width = 64, children }: PropsWithChildren<{ width?: number }>) => (
  <Svg width={width} height={64} viewBox={`0 0 ${width} 64`} aria-hidden>
    {children}
  </Svg>
);

/**
 * The shoulders are half an ellipse, 22 wide with a radius of 11. Their top lies at 44 - 9.5 =
 * 34.5, clear of the head, which ends at 26 + 6 = 32.
 */
export const AccountIcon: PlanIcon = ({ fill, accent }) => (
  <Drawing>
    <Rect x={3} y={10} width={58} height={44} rx={6} fill={fill} />
    <Circle cx={21} cy={26} r={6} fill={accent} />
    <Path d="M10 44a11 9.500 0 0 1 22 0Z" fill={accent} />
    <Path d="M40 25h13M40 33h13M40 41h8" {...line} stroke={accent} strokeWidth={3} opacity={faint} />
  </Drawing>
);

/**
 * The hook of the question mark ends at x = 24.5 + 11 - 3.5 = 32, right above the dot at cx 32, so
 * the two have to be moved together.
 */
export const FaqIcon: PlanIcon = ({ fill, accent }) => (
  <Drawing>
    <Path
      d="M10 6h44a7 7 0 0 1 7 7v28a7 7 0 0 1-7 7H34L20 60V48H10a7 7 0 0 1-7-7V13a7 7 0 0 1 7-7Z"
      fill={fill}
    />
    <Path
      d="M24.500 21a7.500 7.500 0 1 1 11 6.600c-2.400 1.300-3.500 2.600-3.500 5.400"
      {...line}
      stroke={accent}
      strokeWidth={4}
    />
    <Circle cx={32} cy={40} r={2.6} fill={accent} />
  </Drawing>
);

/**
 * The clip has the same fill as the board beneath it, and only its accent outline sets it off.
 */
export const ClaimIcon: PlanIcon = ({ fill, accent }) => (
  <Drawing>
    <Path d="M14 8h36a5 5 0 0 1 5 5v43a5 5 0 0 1-5 5H14a5 5 0 0 1-5-5V13a5 5 0 0 1 5-5Z" fill={fill} />
    <Path d="M23 13V7a4 4 0 0 1 4-4h10a4 4 0 0 1 4 4v6Z" fill={fill} stroke={accent} strokeWidth={2.5} />
    <Path d="M18 24h28M18 32h28M18 40h10" {...line} stroke={accent} strokeWidth={3} opacity={faint} />
    <Path d="m32 47 5 5 10-11" {...line} stroke={accent} strokeWidth={4} />
  </Drawing>
);

/**
 * Needs no accent because its details are gaps: evenodd cuts the window out of the cab, and arches
 * of radius 8 around wheels of 5.5 leave about 2.5 free.
 */
export const MovingIcon = ({ fill }: Pick<PlanIconProps, 'fill'>) => (
  <Drawing>
    <G fill={fill}>
      <Path d="M4 14h34a3 3 0 0 1 3 3v28H24.500a8 8 0 0 0-15 0H4a3 3 0 0 1-3-3V17a3 3 0 0 1 3-3Z" />
      <Path
        d="M44 23h9a4 4 0 0 1 3.400 1.900L62 34a6 6 0 0 1 1 3.300V42a3 3 0 0 1-3 3h-1.500a8 8 0 0 0-14.500-1.500Zm4 4v8h9l-4.500-8Z"
        fillRule="evenodd"
      />
      <Circle cx={17} cy={48} r={5.5} />
      <Circle cx={51} cy={48} r={5.5} />
    </G>
  </Drawing>
);

/**
 * The band ends at y 36, at x 10 and 54. The ear pieces start at y 31 and are drawn later, so they
 * cover both ends.
 */
export const ServicesIcon: PlanIcon = ({ fill, accent }) => (
  <Drawing>
    <Path d="M10 36V30a22 22 0 0 1 44 0v6" {...line} stroke={fill} strokeWidth={5} />
    <Path d="M54 46c0 7-6 10-15 10" {...line} stroke={fill} strokeWidth={4} />
    <Rect x={5} y={31} width={14} height={20} rx={5} fill={fill} />
    <Rect x={45} y={31} width={14} height={20} rx={5} fill={fill} />
    <Rect x={28} y={51.5} width={13} height={9} rx={4.5} fill={fill} />
    <Path d="M12 37v8M52 37v8" {...line} stroke={accent} strokeWidth={2.5} opacity={faint} />
  </Drawing>
);

/**
 * Symmetric about x = 32, on which the waves and the dot of SmartHomeIcon are centred too.
 */
const house =
  'M30 5.500a3 3 0 0 1 4 0L60 28a2.500 2.500 0 0 1-1.600 4.400H55V55a4 4 0 0 1-4 4H13a4 4 0 0 1-4-4V32.400H5.600A2.500 2.500 0 0 1 4 28Z';

export const SmartHomeIcon: PlanIcon = ({ fill, accent }) => (
  <Drawing>
    <Path d={house} fill={fill} />
    <Path d="M25 41a10 10 0 0 1 14 0" {...line} stroke={accent} strokeWidth={3.5} />
    <Path
      d="M19 34.500a18.500 18.500 0 0 1 26 0"
      {...line}
      stroke={accent}
      strokeWidth={3.5}
      opacity={faint}
    />
    <Circle cx={32} cy={48} r={3.2} fill={accent} />
  </Drawing>
);

/**
 * The handle comes first so that the case, which starts at y 19, covers its ends at y 20. The
 * clasp comes last and interrupts the line at y 35.
 */
export const InstallationIcon: PlanIcon = ({ fill, accent }) => (
  <Drawing>
    <Path d="M22 20v-6a5 5 0 0 1 5-5h10a5 5 0 0 1 5 5v6" {...line} stroke={fill} strokeWidth={5} />
    <Rect x={3} y={19} width={58} height={37} rx={5} fill={fill} />
    <Path d="M3 35h58" stroke={accent} strokeWidth={2.5} opacity={faint} />
    <Rect x={27} y={30} width={10} height={10} rx={2} fill={fill} stroke={accent} strokeWidth={2.5} />
  </Drawing>
);

/**
 * The last group hands its stroke and its lack of fill to both inner circles, so each wheel of
 * radius 5.5 gets a ring of 2.8 and not a second disc.
 */
export const CartIcon: PlanIcon = ({ fill, accent }) => (
  <Drawing>
    <Path d="M3 8h8l3 8" {...line} stroke={fill} strokeWidth={5} />
    <Path
      d="M11 13h47a3 3 0 0 1 2.900 3.800l-5.400 21A4 4 0 0 1 51.600 41H22.500a4 4 0 0 1-3.900-3.100Z"
      fill={fill}
    />
    <Path d="M20 39l2 7h32" {...line} stroke={fill} strokeWidth={4} />
    <Path d="M16 16.500h40.500l-5 20.500h-30.500Z" {...line} stroke={accent} strokeWidth={1.5} />
    <Path
      d="M21 21.500h30M22.500 26.700h27M23.500 32h24.500"
      stroke={accent}
      strokeWidth={2.5}
      opacity={faint}
    />
    <Circle cx={26} cy={54} r={5.5} fill={fill} />
    <Circle cx={48} cy={54} r={5.5} fill={fill} />
    <G fill="none" stroke={accent} strokeWidth={1.8} opacity={faint}>
      <Circle cx={26} cy={54} r={2.8} />
      <Circle cx={48} cy={54} r={2.8} />
    </G>
  </Drawing>
);

/**
 * Drawn twice by BenefitsIcon: first solid, to hide the page and its lines beneath, then in faint
 * accent, to set it off from the page. It reaches x = 38 + 12.5 = 50.5, and half the outline adds
 * 1, which still fits the width of 53.
 */
const shield = 'M38 35l12.500 4.500V48c0 7-5 11.500-12.500 14.500C30.500 59.500 25.500 55 25.500 48v-8.500Z';

export const BenefitsIcon: PlanIcon = ({ fill, accent }) => (
  <Drawing width={53}>
    <Path d="M6 2h25l14 14v37a4 4 0 0 1-4 4H6a4 4 0 0 1-4-4V6a4 4 0 0 1 4-4Z" fill={fill} stroke={accent} />
    <Path d="M31 2v10a4 4 0 0 0 4 4h10Z" fill={accent} opacity={faint} />
    <Path d="M10 14h13M10 23h25M10 31h14M10 39h10" {...line} stroke={accent} strokeWidth={3} />
    <Path d={shield} fill={fill} stroke={accent} strokeWidth={2} />
    <Path d={shield} fill={accent} opacity={faint} />
  </Drawing>
);
