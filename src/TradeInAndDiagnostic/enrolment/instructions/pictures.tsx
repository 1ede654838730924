/*
 * Draws the pictures that go with the help for finding an IMEI, as SVG in a shared field of 320 by
 * 180 units. Panel lays the ground, Display puts a tablet's screen on it, and the exported
 * pictures add rows of text and the plate with the number. Coordinates are in units of that field,
 * so everything scales together with the width. SVG paints in document order, so what comes later
 * covers what came before.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';

/**
 * With textAnchor set to middle, the x of a text is its centre and not its left end.
 */
const font = { fontFamily: 'sans-serif', fontWeight: '700', textAnchor: 'middle' } as const;

/**
 * The box has the same 320 to 180 ratio as the viewBox, so the height follows from the width and
 * no empty bands appear. The picture is hidden from screen readers; the bullets carry the
 * information.
 */
const Panel = ({ children }: PropsWithChildren) => (
  <View aria-hidden style={{ aspectRatio: 320 / 180, marginTop: 8 }}>
    <Svg width="100%" height="100%" viewBox="0 0 320 180">
      <Rect width={320} height={180} rx={12} fill={usePictureColors().ground} />
      {children}
    </Svg>
  </View>
);

/**
 * The white area lies 6 units inside the dark frame and its radius is 5 smaller: a corner of 16
 * gives 11 inside, a corner of 8 gives 3. A corner below 5 would make the inner radius negative.
 */
function Display({ corner, children }: PropsWithChildren<{ corner: number }>) {
  const colors = usePictureColors();
  return (
    <Panel>
      <Rect x={40} y={14} width={240} height={152} rx={corner} fill={colors.ink} />
      <Rect x={46} y={20} width={228} height={140} rx={corner - 5} fill={colors.white} />
      {children}
    </Panel>
  );
}

/** Lines of text that don't matter. */
function Lines({ x, y, widths, step = 18 }: { x: number; y: number; widths: number[]; step?: number }) {
  // Each row becomes a move and a horizontal stroke in a single path. With x 136, y 38 and widths
  // 60 and 120 the path is "M136 38h60M136 56h120".
  const path = widths.map((width, row) => `M${x} ${y + row * step}h${width}`).join('');
  return <Path d={path} stroke={usePictureColors().light} strokeWidth={6} strokeLinecap="round" />;
}

/**
 * The given point is the plate's top left corner, and 68 is half its width of 136, which centres
 * the text.
 */
function Imei({ x, y }: { x: number; y: number }) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect width={136} height={24} rx={6} fill={colors.deep} />
      <Text {...font} x={68} y={15.5} fontSize={10} fill={colors.white}>
        IMEI 00 000000 000000 0
      </Text>
    </G>
  );
}

/**
 * The rows on the left sit 18 apart from y 38, so the third is at 74. The coloured bar from 66 to
 * 82 is centred on it and covers it, which makes it look like the chosen entry. On the right, the
 * plate fills the gap between the rows at 92 and 145.
 */
export function SettingsPicture({ corner }: { corner: number }) {
  const colors = usePictureColors();
  return (
    <Display corner={corner}>
      <Lines x={60} y={38} widths={[44, 36, 48, 40, 32, 46, 38]} />
      <Rect x={53} y={66} width={62} height={16} rx={5} fill={colors.main} />
      <Path d="M122 20v140" stroke={colors.light} />
      <Lines x={136} y={38} widths={[60, 120, 104, 116]} />
      <Imei x={130} y={106} />
      <Lines x={136} y={145} widths={[96]} />
    </Display>
  );
}

/**
 * A step of 16 puts the three rows at 68, 84 and 100, which leaves room for the plate at 116.
 */
export function AccountSitePicture() {
  const colors = usePictureColors();
  return (
    <Display corner={10}>
      <Rect x={56} y={28} width={208} height={14} rx={7} fill={colors.pale} />
      <Circle cx={64} cy={35} r={3} fill={colors.main} />
      <Rect x={60} y={62} width={56} height={78} rx={7} fill={colors.ink} />
      <Rect x={64} y={66} width={48} height={70} rx={4} fill={colors.soft} />
      <Lines x={134} y={68} widths={[64, 112, 92]} step={16} />
      <Imei x={128} y={116} />
    </Display>
  );
}

/**
 * Built on Panel directly, since the back of a tablet has no screen to draw. The ring of radius 28
 * around (92, 142) encloses the small print, and the line from its rim ends under the plate, which
 * is painted last and hides the end.
 */
export function TabletBackPicture() {
  const colors = usePictureColors();
  return (
    <Panel>
      <Rect x={36} y={14} width={112} height={152} rx={12} fill={colors.soft} />
      <Circle cx={52} cy={30} r={7} fill={colors.ink} />
      <Path d="M84 134h16M70 143h44M76 149h32" stroke={colors.deep} strokeWidth={2.5} strokeLinecap="round" />
      <Circle cx={92} cy={142} r={28} stroke={colors.ink} strokeWidth={3} fill="none" />
      <Path d="m117 128 51-30" stroke={colors.ink} strokeWidth={2} />
      <Imei x={164} y={78} />
    </Panel>
  );
}

/**
 * The place in the string gives the column by remainder and the row by division. The 0 is at place
 * 10, so column 1 and row 3, which puts it at x 92 and y 131. The twelve characters all differ and
 * can serve as keys.
 */
export function DiallerPicture() {
  const colors = usePictureColors();
  return (
    <Display corner={8}>
      {[...'123456789*0#'].map((key, place) => (
        <G key={key} transform={`translate(${68 + (place % 3) * 24} ${50 + Math.floor(place / 3) * 27})`}>
          <Circle r={10.5} fill={colors.light} />
          <Text {...font} y={4} fontSize={11} fill={colors.ink}>
            {key}
          </Text>
        </G>
      ))}
      <Text {...font} x={201} y={80} fontSize={26} fill={colors.ink}>
        *#06#
      </Text>
      <Imei x={133} y={98} />
    </Display>
  );
}
