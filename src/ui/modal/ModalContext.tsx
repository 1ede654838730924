import { createContext, type PropsWithChildren, useContext, useMemo, useReducer } from 'react';

interface ModalState {
  /** A layer is open: what lies behind it hides from the screen reader. */
  isModalOpen: boolean;
  /** For a layer: each true wants its false, as several may lie above each other. */
  setModalOpen: (isOpen: boolean) => void;
}

const ModalContext = createContext<ModalState>({ isModalOpen: false, setModalOpen: () => {} });

export function ModalProvider({ children }: PropsWithChildren) {
  const [openLayers, setModalOpen] = useReducer(
    (count: number, isOpen: boolean) => count + (isOpen ? 1 : -1),
    0,
  );
  const isModalOpen = openLayers > 0;
  const state = useMemo(() => ({ isModalOpen, setModalOpen }), [isModalOpen]);
  return <ModalContext value={state}>{children}</ModalContext>;
}

export const useModalContext = (): ModalState => useContext(ModalContext);
