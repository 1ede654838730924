import { useState } from 'react';
import { insets } from '../modal/insets';
import { BottomInset, RightInset, TabHeight } from '../screen/supportButton';
import { radius } from './measures';

/** Where the middle of a floating button's right end lies, from the right and the bottom of the window. */
export function useCutoutPosition() {
  const [position] = useState(() => ({
    overlayRight: RightInset + radius,
    overlayBottom: TabHeight + insets.bottom + BottomInset + radius,
    bottomInset: BottomInset,
    radius,
  }));
  return position;
}
