import type { PropsWithChildren } from 'react';
import { Modal } from 'react-native';
import { useIsInFront } from '../navigation/useIsInFront';
import { ModalProvider } from './ModalContext';

export interface ModalWindowProps {
  isOpen: boolean;
  /** Android tells a back press to the open window only, not to the app's listeners. */
  onDismiss?: () => void;
}

/** A transparent window of the system's own, above everything else while its screen is in front. */
export const ModalWindow = ({ isOpen, onDismiss, children }: PropsWithChildren<ModalWindowProps>) => (
  <Modal
    transparent
    visible={useIsInFront() && isOpen}
    animationType="none"
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={() => onDismiss?.()}
  >
    {/* It keeps the screen reader by itself. */}
    <ModalProvider>{children}</ModalProvider>
  </Modal>
);
