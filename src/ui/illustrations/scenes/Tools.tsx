/*
 * Draws a phone on a backdrop with four white cards around it, each with one sign. The width and
 * height go on to `Scene`, while `system` goes only to the phone. The cards come after the phone,
 * so they lie over it where they overlap.
 */
import type { ComponentType } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import { Phone } from '../pieces/devices';
import { usePictureColors } from '../pieces/pictureColors';
import { Backdrop, Scene } from '../pieces/Scene';
import { Cloud, Pin, Shield, SpeedDial } from '../pieces/signs';
import type { WelcomePictureProps } from './welcomePicture';

/**
 * x and y are the top left corner of a card, and `size` is that of the sign within it. The y also
 * serves as the React key, so no two cards may share one.
 */
const tiles = [
  { Sign: Shield, size: 34, x: 60, y: 46 },
  { Sign: Cloud, size: 27, x: 162, y: 36 },
  { Sign: SpeedDial, size: 33, x: 52, y: 116 },
  { Sign: Pin, size: 33, x: 170, y: 106 },
];

/** A phone with four tools: protection, backup, speed check and the search for a lost phone. */
export function Tools({ system, ...room }: WelcomePictureProps) {
  const colors = usePictureColors();
  return (
    <Scene {...room}>
      <Backdrop />
      <Phone x={98} y={24} width={84} system={system} screen={colors.soft}>
        <Path d="M4 78c22-16 46 14 76-6v34c-30 20-54-10-76 6Z" fill={colors.main} opacity={0.4} />
      </Phone>
      {tiles.map((tile) => (
        <Tile key={tile.y} {...tile} />
      ))}
    </Scene>
  );
}

interface TileProps {
  Sign: ComponentType<{ x: number; y: number; size: number }>;
  size: number;
  x: number;
  y: number;
}

/**
 * Moves the whole card with one translation, so the parts inside count from its corner: the sign
 * sits at 29, half of 58, and the faint shadow is the same square 4 lower.
 */
function Tile({ Sign, size, x, y }: TileProps) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect y={4} width={58} height={58} rx={15} fill={colors.ink} opacity={0.14} />
      <Rect width={58} height={58} rx={15} fill={colors.white} />
      <Sign x={29} y={29} size={size} />
    </G>
  );
}
