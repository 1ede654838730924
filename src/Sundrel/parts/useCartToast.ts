import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDimensions } from '@/ui/screen/useDimensions';
import { toast } from '@/ui/toasts/toast';
import type { OnCartChange } from '../data/coverage';
import { sheetShare } from '../sheet/sheetShare';

/** Tells of changes to the cart, until the screen is left. */
export function useCartToast(
  isInSheet: boolean,
  offsetFor: (kind: 'add' | 'remove') => number,
): OnCartChange {
  useFocusEffect(useCallback(() => toast.hideAll, []));
  const { height } = useDimensions().window;
  return (coverage, kind) => {
    // After a removal the sheet stays open, with the choice of another option at its lower end.
    const toastOffset = isInSheet && kind === 'remove' ? height * sheetShare + 8 : offsetFor(kind);
    toast.show({ type: `${kind}_coverage`, data: { coverage, toastOffset } });
  };
}
