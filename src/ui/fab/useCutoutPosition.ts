import { useState } from 'react';
import { insets } from '../modal/insets';
import { TabHeight } from '../screen/supportButton';
import { inset, radius, rightInset } from './measures';

/** Where the middle of a floating button's right end lies, from the right and the bottom of the window. */
export function useCutoutPosition() {
  const [position] = useState(() => ({
    overlayRight: rightInset + radius,
    overlayBottom: TabHeight + insets.bottom + inset + radius,
    radius,
  }));
  return position;
}
