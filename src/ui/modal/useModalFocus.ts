import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** A phone needs no help: its system keeps the screen reader inside views that are marked as modal. */
export function useModalFocus(
  _overlay: RefObject<HostInstance | null>,
  _content: RefObject<HostInstance | null>,
  _isOpen: boolean,
  _onEscape?: () => void,
): void {}
