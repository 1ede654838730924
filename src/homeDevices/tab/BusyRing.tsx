/*
 * Draws the screen's spinner in the theme's default text colour.
 */
import { ScreenSpinner } from '@/ui/loading/LoadingSpinner';
import { useTheme } from '@/ui/theme/ThemeProvider';

export const BusyRing = () => <ScreenSpinner color={useTheme().colors.defaultTextColor} />;
