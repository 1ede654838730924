/*
 * Draws the picture of a diagnostic group in up to three layers. The accent lines must come last,
 * because they lie on the solid body and would vanish beneath it.
 */
import Svg, { Path } from 'react-native-svg';
import type { CategoryPictureProps } from '@/ui/cards/CategoryCard';
import type { DiagnosticGroup } from '../../runner/testRun';

/** Paths on 60 by 60: a solid body, lines beside it in the same colour, and lines on it in the accent. */
const drawings: Record<DiagnosticGroup, { body: string; beside?: string; on?: string }> = {
  Audio: {
    body: 'M6 23h9l14-12v38L15 37H6Z',
    beside: 'M38 22a11 11 0 0 1 0 16M46 14a22 22 0 0 1 0 32',
    on: 'M15 26v8',
  },
  Battery: { body: 'M5 18h43v24H5Z', beside: 'M55 26v8', on: 'm29 22-7 8h10l-7 8' },
  Camera: {
    body: 'M6 18h11l4-7h18l4 7h11v30H6Z',
    on: 'M21 32a9 9 0 1 0 18 0 9 9 0 1 0-18 0M47 24h.1',
  },
  Connectivity: {
    body: 'M27 46a3 3 0 1 0 6 0 3 3 0 1 0-6 0',
    beside: 'M5 21a36 36 0 0 1 50 0M13 29a25 25 0 0 1 34 0M21 37a13 13 0 0 1 18 0',
  },
  Display: { body: 'M17 6h26v48H17Z', on: 'm24 28 8-8M26 35l10-10M26 50h8M28 10h4' },
};

/**
 * The round caps turn a very short stroke into a dot: the camera's `M47 24h.1` shows as one about
 * 3 units wide.
 */
const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export function DiagnosticIcon({
  diagnosticGroup,
  width,
  height,
  fill,
  accentColor,
}: CategoryPictureProps & { diagnosticGroup: DiagnosticGroup }) {
  // The body is also stroked, 6 wide, which adds 3 units on each side. The battery's body, drawn
  // from 5 to 48, thus reaches from 2 to 51.
  const { body, beside, on } = drawings[diagnosticGroup];
  return (
    <Svg width={width} height={height} viewBox="0 0 60 60">
      <Path d={body} fill={fill} stroke={fill} strokeWidth={6} {...round} />
      {beside && <Path d={beside} fill="none" stroke={fill} strokeWidth={4.5} {...round} />}
      {on && <Path d={on} fill="none" stroke={accentColor} strokeWidth={3} {...round} />}
    </Svg>
  );
}
