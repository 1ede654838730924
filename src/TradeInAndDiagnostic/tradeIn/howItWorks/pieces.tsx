/*
 * Small SVG parts shared by the two how-to pictures. Coin and NextStep read the picture colors
 * themselves, while DollarSign is given its color, so it can sit on a coin or a price tag.
 */
import { Circle, G, Path } from 'react-native-svg';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';

interface PlaceProps {
  x: number;
  y: number;
}

/** Drawn around its middle. */
export function Coin({ x, y, size }: PlaceProps & { size: number }) {
  // Drawn with a radius of 10, so dividing by 20 turns `size` into the diameter: 36 gives a scale
  // of 1.8.
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y}) scale(${size / 20})`}>
      <Circle r={10} fill={colors.deep} />
      <Circle r={8.2} fill={colors.main} />
      <DollarSign color={colors.white} />
    </G>
  );
}

/** 13 high around its middle. */
export const DollarSign = ({ color }: { color: string }) => (
  <Path
    d="M3.4-2.6C3-4.1 1.7-4.7 0-4.7c-1.9 0-3.4.8-3.4 2.4C-3.4 1 3.5-1 3.5 2.3 3.5 4 2 4.7 0 4.7c-1.9 0-3.2-.7-3.6-2.2M0-6.5v13"
    stroke={color}
    strokeWidth={1.5}
    strokeLinecap="round"
    fill="none"
  />
);

/** Leads from one step to the next one, 42 further right. */
export function NextStep({ x, y }: PlaceProps) {
  // Dashes of 0.1 with round caps come out as dots, 7.5 apart; the arrowhead is a path of its own
  // to stay solid.
  const colors = usePictureColors();
  return (
    <G
      transform={`translate(${x} ${y})`}
      stroke={colors.main}
      strokeWidth={3.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    >
      <Path d="M0 0c10-11 26-13 38-4" strokeDasharray="0.1 7.4" />
      <Path d="m39-13 3 11-11 2" />
    </G>
  );
}
