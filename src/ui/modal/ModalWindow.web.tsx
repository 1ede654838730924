/*
 * Draws its children into the body of the page through a React portal. The first time it opens it
 * renders only a marker, whose ref finds the body and stores it in state; the next render can then
 * create the portal.
 */
import { type PropsWithChildren, useState } from 'react';
import { createPortal } from 'react-dom';
import { type HostInstance, View } from 'react-native';
import { ignore } from '@/services/helpers/ignore';
import { useIsInFront } from '../navigation/useIsInFront';
import type { ModalWindowProps } from './ModalWindow';
import { useDismissByBack } from './useDismissByBack';

/** A page has one window: this is a layer above all others, with the contexts of its caller. */
export function ModalWindow({ isOpen, onDismiss = ignore, children }: PropsWithChildren<ModalWindowProps>) {
  const isInFront = useIsInFront();
  // As onDismiss defaults to a function, an open layer takes the back press even if its caller
  // gave none.
  useDismissByBack(isOpen, onDismiss);
  const [page, setPage] = useState<HTMLElement>();
  const findPage = (marker: HostInstance | null) => {
    if (marker) setPage((marker as unknown as HTMLElement).ownerDocument.body);
  };
  if (!isOpen) return null;
  if (!page) return <View ref={findPage} />;
  // Behind another screen the layer is only hidden, so its children stay mounted.
  const display = isInFront ? undefined : 'none';
  return createPortal(
    <div style={{ position: 'fixed', inset: 0, zIndex: 1, display }}>{children}</div>,
    page,
  );
}
