/*
 * Builds one complete theme per tenant, once at import, by laying colours over `DefaultTheme`. The
 * objects keep their identity, which lets `styled` cache its styles by theme.
 */
import { isIOS } from '@/platform/operatingSystem';
import { Colors, type ColorToken, type ColorTokens, inventoryThemeSubset, lightColors } from './colorTokens';
import { tenantColors } from './tenantColors';
import { textStyles } from './textStyles';

/** React Native takes numbers: `styled` turns these texts into them. */
export type PixelLength = `${number}px`;

export interface ThemeRecord {
  colors: ColorTokens;
  /** The theme follows the device's colour scheme; whether dark colours show says `isDarkThemeEnable()`. */
  isDarkThemeEnable: boolean;
  styles: { borderRadius: PixelLength };
  textStyles: typeof textStyles;
  fontFamily: string;
}

/**
 * `styled` derives its accessors from the keys here, so a token absent from the light table, such
 * as `divider`, has none.
 */
export const DefaultTheme: ThemeRecord = {
  colors: lightColors,
  isDarkThemeEnable: false,
  styles: { borderRadius: isIOS ? '14px' : '8px' },
  textStyles,
  fontFamily: inventoryThemeSubset.fontFamily,
};

const LightDarkTheme: ThemeRecord = { ...DefaultTheme, colors: Colors(), isDarkThemeEnable: true };

/**
 * Starts from the light table, so these tenants stay light on a dark device.
 */
const tenantTheme = (colors: Partial<Record<ColorToken, string>>): ThemeRecord => ({
  ...DefaultTheme,
  colors: { ...lightColors, ...colors },
});

const tenantThemes = Object.fromEntries(
  Object.entries(tenantColors).map(([tenant, colors]) => [tenant, tenantTheme(colors)]),
) as Record<keyof typeof tenantColors, ThemeRecord>;

export const themes = { qb3: LightDarkTheme, home: DefaultTheme, ...tenantThemes };
