import { lightColors } from './colorTokens';
import { isDarkThemeEnable } from './isDarkThemeEnable';
import { useTheme } from './ThemeProvider';

/** The theme's colours, as they are legible on surfaces that stay white in the dark scheme. */
export function useColorsOnWhite() {
  const { colors } = useTheme();
  return isDarkThemeEnable() ? lightColors : colors;
}
