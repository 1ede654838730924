import type { ScrollViewProps } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';

interface Press {
  target: { closest(selector: string): unknown };
  preventDefault(): void;
}

/**
 * For a scroll view whose fields keep the keyboard while a button is pressed. A browser would take the focus from
 * the field at once; the help under it folds up, and the button slips away before it is released.
 */
export const keepFocus: ScrollViewProps = {
  keyboardShouldPersistTaps: 'handled',
  ...(isBrowser && {
    onMouseDown: (press: Press) => {
      if (press.target.closest('[role=button]')) press.preventDefault();
    },
  }),
};
