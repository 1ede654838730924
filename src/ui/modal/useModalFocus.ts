import { type RefObject, useEffect } from 'react';
import type { HostInstance } from 'react-native';
import { accessibility } from '@/platform/accessibility';
import { useIsInFront } from '../navigation/useIsInFront';
import { useModalContext } from './ModalContext';

/** Layers fade and slide in, and a screen reader passes by what can't be seen yet. In milliseconds. */
const appearing = 300;

/**
 * Windows of the system's own keep the screen reader by themselves; a layer of ours has to hide the rest. The reader
 * then begins with the first thing in `content`.
 */
export function useModalFocus(
  _overlay: RefObject<HostInstance | null>,
  content: RefObject<HostInstance | null>,
  isOpen: boolean,
  _onEscape?: () => void,
): void {
  const isInFront = useIsInFront();
  const isShown = isOpen && isInFront;
  const { setModalOpen } = useModalContext();
  useEffect(() => {
    if (!isShown) return;
    setModalOpen(true);
    const timer = setTimeout(() => accessibility.focus(content), appearing);
    return () => {
      clearTimeout(timer);
      setModalOpen(false);
    };
  }, [content, isShown, setModalOpen]);
}
