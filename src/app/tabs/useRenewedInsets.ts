import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { insets } from '@/ui/modal/insets';

/**
 * A push message starts Android's app without a window, and so without insets. When the user then opens it, this
 * hands the true ones to all that is drawn or loaded afterwards.
 */
export const useRenewedInsets = (): typeof insets => Object.assign(insets, useSafeAreaInsets());
