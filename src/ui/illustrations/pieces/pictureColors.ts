import type { ColorTokens } from '../../theme/colorTokens';
import { isDarkThemeEnable } from '../../theme/isDarkThemeEnable';
import { useTheme } from '../../theme/ThemeProvider';

type Rgb = readonly [number, number, number];

const white: Rgb = [255, 255, 255];
const night: Rgb = [27, 36, 58];

const toRgb = (hex: string): Rgb => {
  const value = Number.parseInt(hex.slice(1, 7), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

/** `share` of 0 is the first colour, of 1 the second. */
const mix = (from: Rgb, to: Rgb, share: number): string =>
  `rgb(${from.map((part, index) => Math.round(part + ((to[index] ?? 0) - part) * share)).join(',')})`;

/** A very dark brand colour is lifted: its tints would be grey. */
const lift = (color: Rgb): Rgb => {
  const factor = Math.max(1, 150 / Math.max(...color));
  return [color[0] * factor, color[1] * factor, color[2] * factor];
};

const isBlue = ([red, , blue]: Rgb): boolean => red * 3 < blue;

const paint = ({ primaryMain }: ColorTokens) => {
  const brand = lift(toRgb(primaryMain));
  return {
    /** The dark tone: phones' frames, hair, fine details. */
    ink: mix(night, brand, 0.1),
    deep: mix(brand, night, 0.4),
    main: mix(brand, white, 0),
    soft: mix(brand, white, 0.5),
    light: mix(brand, white, 0.76),
    pale: mix(brand, white, 0.9),
    /** What a scene stands on. In the dark scheme a veil, so that it doesn't glare on black. */
    ground: isDarkThemeEnable() ? 'rgba(128,183,220,0.36)' : mix(brand, white, 0.9),
    /** Of a whole card behind its picture. In a red brand's own bright colour it would read as an error. */
    cardGround: isBlue(brand) ? '#3A6FA5' : mix(brand, night, 0.6),
    white: '#ffffff',
    skin: '#F3C3A5',
    skinShade: '#E2A685',
    deepSkin: '#A9714F',
    deepSkinShade: '#8D5A3C',
  };
};

export type PictureColors = ReturnType<typeof paint>;

const painted = new WeakMap<ColorTokens, PictureColors>();

export function usePictureColors(): PictureColors {
  const { colors } = useTheme();
  const known = painted.get(colors);
  if (known) return known;
  const palette = paint(colors);
  painted.set(colors, palette);
  return palette;
}
