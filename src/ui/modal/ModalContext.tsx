import { createContext, type PropsWithChildren, useContext, useEffect, useMemo, useState } from 'react';
import { useIsInFront } from '../navigation/useIsInFront';

interface ModalState {
  /** An alert or a picker is open: what lies behind it hides from the screen reader. */
  isModalOpen: boolean;
  setModalOpen: (isOpen: boolean) => void;
}

const ModalContext = createContext<ModalState>({ isModalOpen: false, setModalOpen: () => {} });

export function ModalProvider({ children }: PropsWithChildren) {
  const [isModalOpen, setModalOpen] = useState(false);
  const state = useMemo(() => ({ isModalOpen, setModalOpen }), [isModalOpen]);
  return <ModalContext value={state}>{children}</ModalContext>;
}

export const useModalContext = (): ModalState => useContext(ModalContext);

/** Sets the app's modal flag while `isOpen`, and takes it back with the component that called. */
export function useModalFlag(isOpen: boolean): void {
  const { setModalOpen } = useModalContext();
  const isSeen = useIsInFront() && isOpen;
  useEffect(() => {
    if (!isSeen) return;
    setModalOpen(true);
    return () => setModalOpen(false);
  }, [isSeen, setModalOpen]);
}
