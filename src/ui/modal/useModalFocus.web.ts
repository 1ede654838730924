import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { HostInstance } from 'react-native';
import { isIOS } from '@/platform/operatingSystem';
import { useIsInFront } from '../navigation/useIsInFront';

type Drawn = RefObject<HostInstance | null>;

const elementOf = (view: Drawn) => view.current as unknown as HTMLElement | null;

/**
 * While `overlay` is open, the keyboard and the screen reader reach nothing outside it. The focus goes to
 * `content`, and back to where it was afterwards. Escape closes it also on a phone without a back button.
 */
export function useModalFocus(overlay: Drawn, content: Drawn, isOpen: boolean, onEscape?: () => void): void {
  const holdsFocus = useIsInFront() && isOpen;
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape' && isIOS) onEscape?.();
  });
  useEffect(() => {
    const element = elementOf(overlay);
    if (!holdsFocus || !element) return;
    const { ownerDocument } = element;
    const before = ownerDocument.activeElement as HTMLElement | null;
    const onKeyDown = (event: KeyboardEvent) => onKey(event);
    element.addEventListener('keydown', onKeyDown);
    openOverlays.push(element);
    coverAllBut(element);
    if (!element.contains(before)) focusWithoutRing(elementOf(content));
    return () => {
      element.removeEventListener('keydown', onKeyDown);
      openOverlays.splice(openOverlays.indexOf(element), 1);
      coverAllBut(openOverlays.at(-1));
      const focused = ownerDocument.activeElement;
      if (!focused || focused === ownerDocument.body || element.contains(focused)) {
        before?.focus({ preventScroll: true });
      }
    };
  }, [overlay, content, holdsFocus]);
}

/** The box itself takes no input, so a ring around it would only look like an error. */
function focusWithoutRing(element: HTMLElement | null): void {
  if (!element) return;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
}

const openOverlays: HTMLElement[] = [];
let covered: HTMLElement[] = [];

function coverAllBut(overlay?: HTMLElement) {
  for (const element of covered) element.inert = false;
  covered = overlay ? elementsBeside(overlay) : [];
  for (const element of covered) element.inert = true;
}

/**
 * All that isn't in or around the element, but for live regions, which are heard all the same, and for what the phone
 * itself shows over the app.
 */
function elementsBeside(element: HTMLElement): HTMLElement[] {
  const parent = element.parentElement;
  if (!parent) return [];
  const siblings = ([...parent.children] as HTMLElement[]).filter(
    (child) => child !== element && !child.matches('[aria-live], dialog'),
  );
  return parent === element.ownerDocument.body ? siblings : [...siblings, ...elementsBeside(parent)];
}
