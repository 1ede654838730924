import { useState } from 'react';
import { isBrowser, isIOS } from '@/platform/operatingSystem';
import { isAndroidVersion15OrAbove } from '@/ui/modal/androidVersion';
import { insets } from '@/ui/modal/insets';
import { BottomInset, RightInset, TabHeight } from '@/ui/screen/supportButton';
import { radius } from './button/measures';

/** From Android 15 on the window reaches below the system's navigation bar. A browser has no such bar. */
const systemBarHeight = () => (isIOS ? insets.bottom : isAndroidVersion15OrAbove() && !isBrowser ? 20 : 0);

/** Where the middle of a floating button's right end lies, from the right and the bottom of the window. */
export function useCutoutPosition() {
  const [position] = useState(() => ({
    overlayRight: RightInset + radius,
    overlayBottom: TabHeight + systemBarHeight() + BottomInset + radius,
    bottomInset: BottomInset,
    radius,
  }));
  return position;
}
