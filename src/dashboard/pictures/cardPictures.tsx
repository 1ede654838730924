/*
 * Draws the pictures behind the dashboard's cards as SVG shapes inside CardScene. Each component
 * takes its palette from usePictureColors and places its shapes around the origin of the scene's
 * viewBox, which runs from -37 to 39 across and from -44 to 44 down. The order of the shapes is
 * their stacking order, as SVG paints later ones over earlier ones, so moving a line can hide a
 * piece.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { line, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { Cloud, Shield, SpeedDial, Star } from '@/ui/illustrations/pieces/signs';
import { CardScene } from './CardScene';

/** A phone, and somebody who answers. */
export function DeviceHelpPicture() {
  const { main, soft, light, white } = usePictureColors();
  // The speech bubble spans x from -5 to 35 and y from -42 to -17, without its tail. The dots at
  // 6, 15 and 24 with y -29.5 are therefore centred in it, and index 1 is the middle one.
  return (
    <CardScene>
      <Phone x={-26} y={-36} width={40} tilt={-8}>
        <Path d="M9 48h22M9 56h14" stroke={light} strokeWidth={4} {...line} />
        <Rect x={9} y={18} width={22} height={20} rx={4} fill={light} />
        <Path d="m14 28 4 4 8-8" stroke={main} strokeWidth={3} {...line} />
      </Phone>
      <Path
        d="M4-42h22a9 9 0 0 1 9 9v7a9 9 0 0 1-9 9H13l-9 8 1-8.3a9 9 0 0 1-10-8.7v-7a9 9 0 0 1 9-9Z"
        fill={white}
      />
      {[6, 15, 24].map((x, index) => (
        <Circle key={x} cx={x} cy={-29.5} r={2.8} fill={index === 1 ? soft : main} />
      ))}
    </CardScene>
  );
}

/** A form that is being filled in. */
export function FileClaimPicture() {
  const { ink, main, soft, light, white } = usePictureColors();
  // The pen is drawn upright around its own origin. SVG applies the rightmost transform first, so
  // it is turned by 30 degrees and then moved: its tip at (0, 14) lands near (8, 30), on the lower
  // part of the form.
  return (
    <CardScene>
      <G transform="rotate(-4)">
        <Rect x={-28} y={-32} width={48} height={66} rx={6} fill={ink} />
        <Rect x={-24} y={-27} width={40} height={57} rx={3} fill={white} />
        <Rect x={-14} y={-37} width={20} height={11} rx={4} fill={soft} />
        {[-15, 0, 15].map((y) => (
          <G key={y} transform={`translate(-18 ${y})`}>
            <Path d="m0 0 3 3 5-6" stroke={main} strokeWidth={2.6} {...line} />
            <Path d="M14 0h15" stroke={light} strokeWidth={4} {...line} />
          </G>
        ))}
      </G>
      <G transform="translate(15 18) rotate(30)">
        <Rect x={-5} y={-30} width={10} height={7} rx={2.5} fill={white} />
        <Rect x={-5} y={-25} width={10} height={29} fill={light} />
        <Rect x={0} y={-25} width={5} height={29} fill={soft} />
        <Path d="M-5 4H5L0 14Z" fill={white} />
        <Path d="M-2 10H2L0 14Z" fill={ink} />
      </G>
    </CardScene>
  );
}

/** A phone behind its shield. */
export function PlanPicture() {
  const { deep, soft, light, white } = usePictureColors();
  // Both shields share one centre, and the smaller one comes second, which leaves a white rim. In
  // the other order the white one would cover it.
  return (
    <CardScene>
      <Phone x={-27} y={-40} width={40} tilt={-6}>
        <Rect x={9} y={18} width={22} height={5} rx={2.5} fill={soft} />
        <Rect x={9} y={28} width={14} height={5} rx={2.5} fill={light} />
      </Phone>
      <Shield x={12} y={14} size={60} color={white} />
      <Shield x={12} y={14} size={50} color={deep} />
      <Sparkle x={26} y={-36} size={16} color={white} />
    </CardScene>
  );
}

/**
 * Tiles stand 33 apart, which leaves gaps of 4: one column starts at -32 and ends at -3, the next
 * starts at 1.
 */
const tile = { width: 29, height: 29, rx: 8 };

/** Four tools, of which one is just being added. */
export function ToolsPicture() {
  const { main, white, light } = usePictureColors();
  // The turned tile is laid around the origin, from -14.5, half of 29, so that it rotates about
  // its own centre. Its move to (19, -20) sets it a little outside the grid, where the centre
  // would be (15.5, -16.5).
  return (
    <CardScene>
      <Rect x={-32} y={-31} {...tile} fill={white} />
      <Cloud x={-17.5} y={-17} size={19} />
      <Rect x={-32} y={2} {...tile} fill={white} />
      <SpeedDial x={-17.5} y={17.5} size={18} />
      <Rect x={1} y={2} {...tile} fill={white} />
      <Shield x={15.5} y={16.5} size={20} />
      <G transform="translate(19 -20) rotate(14)">
        <Rect x={-14.5} y={-14.5} {...tile} fill={light} />
        <Path d="M0-6v12M-6 0H6" stroke={main} strokeWidth={4} {...line} />
      </G>
    </CardScene>
  );
}

/** A padlock that nobody opens. */
export function PrivacyPicture() {
  const { ink, main, soft, white } = usePictureColors();
  // The shackle comes first, so that the body, from y -7, covers its ends at y -4. Without fill
  // none its arch would be filled black. The half-transparent path shades the body's right half,
  // from its middle at x -2 to its edge at 24.
  return (
    <CardScene>
      <Path d="M-16-4v-12a14 14 0 0 1 28 0v12" stroke={ink} strokeWidth={7} fill="none" />
      <Rect x={-28} y={-7} width={52} height={43} rx={9} fill={white} />
      <Path d="M-2-7h17a9 9 0 0 1 9 9v25a9 9 0 0 1-9 9H-2Z" fill={soft} opacity={0.35} />
      <Circle cx={-2} cy={11} r={6} fill={main} />
      <Path d="M-2 12v10" stroke={main} strokeWidth={5} {...line} />
    </CardScene>
  );
}

/** A pile of chosen services. */
export function CoveragesPicture() {
  const { soft, light, white } = usePictureColors();
  // The three sheets share the middle x = -1 while they widen from 42 to 52 to 62, so the pile
  // looks nearer towards the front. The star sits at the centre of the front sheet.
  return (
    <CardScene>
      <Rect x={-22} y={-38} width={42} height={30} rx={7} fill={soft} />
      <Rect x={-27} y={-29} width={52} height={34} rx={7} fill={light} />
      <Rect x={-32} y={-18} width={62} height={48} rx={8} fill={white} />
      <Star x={-1} y={6} size={34} />
    </CardScene>
  );
}
