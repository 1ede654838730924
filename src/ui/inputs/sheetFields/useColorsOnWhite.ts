import { lightColors } from '../../theme/colorTokens';
import { isDarkThemeEnable } from '../../theme/isDarkThemeEnable';
import { useTheme } from '../../theme/ThemeProvider';

/** The theme's colours, as they are legible on surfaces that stay white in the dark scheme. */
export function useColorsOnWhite() {
  const { colors } = useTheme();
  return isDarkThemeEnable() ? lightColors : colors;
}
