/*
 * Draws a scene in three stages, left to right, on a canvas of 358 by 176. Shared phones, arrows
 * and ticks are placed by coordinates, and three private pieces, a price tag, a magnifier and an
 * open lock, are laid over the phones. Each private piece draws round its own origin and is moved
 * by a translate, so x and y alone shift it.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import type { Drawing } from '@/ui/illustrations/drawings';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { TickBadge } from '@/ui/illustrations/pieces/signs';
import { DollarSign, NextStep } from './pieces';

/**
 * Heights of the three ticked rows on the middle phone, 20 apart.
 */
const checks = [36, 56, 76];

/** A phone that gets its price, is examined, and is left empty and unlocked. */
export const AssessmentPicture: Drawing = (room) => {
  // Later elements cover earlier ones, so each phone comes before the piece on top of it. The
  // arrows fit the gaps: the first phone ends at 38 + 54 = 92, the arrow runs from 99 to 141, and
  // the next phone begins at 146.
  const colors = usePictureColors();
  return (
    <Scene {...room} size={[358, 176]}>
      <Rect width={358} height={176} fill={colors.ground} />
      <Ellipse cx={179} cy={156} rx={158} ry={9} fill={colors.light} />
      <Sparkle x={26} y={38} size={16} color={colors.soft} />
      <Sparkle x={336} y={34} size={14} color={colors.soft} />

      <Phone x={38} y={44} width={54} screen={colors.soft}>
        <Path d="M2.5 76 51.5 34v24L2.5 98Z" fill={colors.white} opacity={0.25} />
      </Phone>
      <PriceTag x={76} y={72} />

      <NextStep x={99} y={40} />
      <Phone x={146} y={18} width={66}>
        {checks.map((y) => (
          <G key={y}>
            <TickBadge x={18} y={y} size={13} />
            <Rect x={29} y={y - 2.5} width={26} height={5} rx={2.5} fill={colors.soft} />
          </G>
        ))}
        <Rect x={11} y={94} width={44} height={5} rx={2.5} fill={colors.light} />
        <Rect x={11} y={104} width={30} height={5} rx={2.5} fill={colors.light} />
      </Phone>
      <Magnifier x={206} y={112} />

      <NextStep x={219} y={40} />
      <Phone x={266} y={44} width={54} screen={colors.main}>
        <Path
          d="M16.6 46A12 12 0 1 1 15 53M16 37v9h9"
          stroke={colors.white}
          strokeWidth={4}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </Phone>
      <OpenLock x={318} y={122} />
    </Scene>
  );
};

/** Hangs to the right from its hole. */
function PriceTag({ x, y }: { x: number; y: number }) {
  // The rotation turns the tag round its left tip, which lies about at x and y. At a scale of 1.7
  // the dollar sign becomes about 22 high and fits the tag's height of 34.
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y}) rotate(14)`}>
      <Path
        d="M2-2 13-15a6 6 0 0 1 5-2h26a6 6 0 0 1 6 6v22a6 6 0 0 1-6 6H18a6 6 0 0 1-5-2L2 2a3 3 0 0 1 0-4Z"
        fill={colors.deep}
      />
      <Circle cx={12} r={3} fill={colors.pale} />
      <G transform="translate(32 0) scale(1.7)">
        <DollarSign color={colors.white} />
      </G>
    </G>
  );
}

/**
 * The handle is drawn first so the ring covers its inner end, and the white fill hides the phone
 * behind the glass.
 */
function Magnifier({ x, y }: { x: number; y: number }) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path d="m13 13 15 17" stroke={colors.deep} strokeWidth={9} strokeLinecap="round" />
      <Circle r={17} fill={colors.white} stroke={colors.ink} strokeWidth={5} />
      <TickBadge x={0} y={0} size={20} />
    </G>
  );
}

/**
 * The shackle's left leg runs down behind the body, while its right end stops 12 above the body's
 * top edge, which makes the lock look open.
 */
function OpenLock({ x, y }: { x: number; y: number }) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path
        d="M-9 0v-12a9 9 0 0 1 17.5-3"
        stroke={colors.ink}
        strokeWidth={5}
        strokeLinecap="round"
        fill="none"
      />
      <Rect x={-17} y={-3} width={34} height={28} rx={6} fill={colors.deep} />
      <Circle cy={9} r={3.5} fill={colors.white} />
      <Path d="M0 10v6" stroke={colors.white} strokeWidth={3} strokeLinecap="round" />
    </G>
  );
}
