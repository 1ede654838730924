import { useBackListener } from '../navigation/useBackListener';
import { useIsInFront } from '../navigation/useIsInFront';

/** While something is open, the back button closes it; without `onDismiss` the press goes on to the screen. */
export function useDismissByBack(isOpen: boolean, onDismiss?: () => void): void {
  const isInFront = useIsInFront();
  useBackListener(() => {
    onDismiss?.();
    return onDismiss !== undefined;
  }, isOpen && isInFront);
}
