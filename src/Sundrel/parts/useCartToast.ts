import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { toast } from '@/ui/toasts/toast';
import type { OnCartChange } from '../data/coverage';

/** Tells of changes to the cart, until the screen is left. */
export function useCartToast(offsetFor: (kind: 'add' | 'remove') => number): OnCartChange {
  useFocusEffect(useCallback(() => toast.hideAll, []));
  return (coverage, kind) =>
    toast.show({ type: `${kind}_coverage`, data: { coverage, toastOffset: offsetFor(kind) } });
}
