import { PixelRatio } from 'react-native';

/** How much something grows with the system's text size: 1 at the usual size, 1.25 for twice that and `factor` 0.5. */
export const getFontBasedScale = (factor = 1): number => 1 + (1 - 1 / PixelRatio.getFontScale()) * factor;
