import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { useIsInFront } from '../navigation/useIsInFront';
import { useCover } from '../portal/Portal';

/** Windows of the system's own keep the screen reader by themselves; a layer of ours has to hide the rest. */
export function useModalFocus(
  _overlay: RefObject<HostInstance | null>,
  _content: RefObject<HostInstance | null>,
  isOpen: boolean,
  _onEscape?: () => void,
): void {
  const isInFront = useIsInFront();
  useCover(isOpen && isInFront);
}
