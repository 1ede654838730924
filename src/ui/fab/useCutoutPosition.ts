import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabHeight } from '../screen/supportButton';
import { inset, radius, rightInset } from './measures';

/** Where the middle of a floating button's right end lies, from the right and the bottom of the window. */
export const useCutoutPosition = () => ({
  overlayRight: rightInset + radius,
  overlayBottom: TabHeight + useSafeAreaInsets().bottom + inset + radius,
  radius,
});
