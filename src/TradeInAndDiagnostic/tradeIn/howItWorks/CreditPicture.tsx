/*
 * Draws the store counter on the left and, past a dotted arrow, a phone with its credit on the
 * right. The order of drawing does the layering: person and arm, then the parcel, then the fingers
 * over its edge, and after them the counter, which covers what reaches below it.
 */
import { Ellipse, G, Path, Rect } from 'react-native-svg';
import type { Drawing } from '@/ui/illustrations/drawings';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { Person } from '@/ui/illustrations/pieces/Person';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { TickBadge } from '@/ui/illustrations/pieces/signs';
import { Coin, NextStep } from './pieces';

/**
 * Tops of three fingers, each 7 high, so steps of 7.5 leave a gap of 0.5 between them.
 */
const fingers = [102, 109.5, 117];

/** A parcel on the counter of a store, and the credit that comes for it. */
export const CreditPicture: Drawing = (room) => {
  // The parcel stands exactly on the counter: its top at 88 plus its height of 38 gives 126, the y
  // of the counter's edge. Moving one means moving the other, and the fingers with them.
  const colors = usePictureColors();
  return (
    <Scene {...room} size={[358, 176]}>
      <Rect width={358} height={176} fill={colors.ground} />
      <Awning />
      <Person x={66} y={134} hair="short" shirt={colors.main} hasDeepSkin />
      <Path
        d="M96 114c2 8 8 10 18 2"
        stroke={colors.main}
        strokeWidth={15}
        strokeLinecap="round"
        fill="none"
      />
      <Parcel x={112} y={88} />
      {fingers.map((y) => (
        <Rect key={y} x={106} y={y} width={15} height={7} rx={3.5} fill={colors.deepSkin} />
      ))}
      <Path d="M16 130h166v46H16Z" fill={colors.deep} />
      <Rect x={8} y={126} width={182} height={9} rx={4.5} fill={colors.ink} />

      <NextStep x={186} y={72} />
      <Ellipse cx={278} cy={162} rx={62} ry={7} fill={colors.light} />
      <Phone x={246} y={26} width={66}>
        <Coin x={33} y={48} size={36} />
        <Rect x={13} y={78} width={40} height={6} rx={3} fill={colors.ink} />
        <Rect x={18} y={90} width={30} height={5} rx={2.5} fill={colors.soft} />
        <Rect x={11} y={106} width={44} height={15} rx={7.5} fill={colors.light} />
      </Phone>
      <TickBadge x={310} y={44} size={28} color={colors.deep} />
      <Coin x={322} y={146} size={30} />
      <Coin x={234} y={150} size={24} />
      <Sparkle x={338} y={88} size={16} color={colors.soft} />
      <Sparkle x={228} y={118} size={12} color={colors.soft} />
    </Scene>
  );
};

/**
 * Six stripes, 28 wide, run from 15 to 15 + 6 * 28 = 183, about as far as the counter's front at
 * 182. The arc adds 9 below the straight 20.
 */
function Awning() {
  const colors = usePictureColors();
  return (
    <G>
      {[0, 1, 2, 3, 4, 5].map((stripe) => (
        <Path
          key={stripe}
          d="M0 0h28v20a14 9 0 0 1-28 0Z"
          transform={`translate(${15 + stripe * 28} 0)`}
          fill={stripe % 2 ? colors.white : colors.main}
        />
      ))}
    </G>
  );
}

/**
 * x and y are the top left corner. The tape is centred: (62 - 14) / 2 = 24.
 */
function Parcel({ x, y }: { x: number; y: number }) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect width={62} height={38} rx={4} fill={colors.soft} />
      <Rect x={24} width={14} height={38} fill={colors.light} />
      <Rect x={40} y={24} width={16} height={8} rx={2} fill={colors.white} />
    </G>
  );
}
