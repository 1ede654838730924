import { useBackListener } from '../navigation/useBackListener';

/** While something is open, the back button closes it; without `onDismiss` the press goes on to the screen. */
export function useDismissByBack(isOpen: boolean, onDismiss?: () => void): void {
  useBackListener(() => {
    onDismiss?.();
    return onDismiss !== undefined;
  }, isOpen);
}
