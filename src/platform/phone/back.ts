/*
 * Keeps the listeners for the back button in the order they came, and offers a press to the newest
 * first until one returns true.
 */
import type { BackListener } from '../hardwareBack';

const listeners: { listener: BackListener }[] = [];

export function addBackListener(listener: BackListener): { remove(): void } {
  // The wrapper makes each registration distinct, so a function added twice is removed one entry
  // at a time.
  const entry = { listener };
  listeners.push(entry);
  return {
    remove() {
      const place = listeners.indexOf(entry);
      // A second remove() finds no place; without the check, splice(-1, 1) would take out the last
      // listener, which is somebody else's.
      if (place >= 0) listeners.splice(place, 1);
    },
  };
}

/** True when a listener kept the press. */
export const pressBack = (): boolean => listeners.toReversed().some(({ listener }) => listener() === true);

export const dropBackListeners = (): void => void listeners.splice(0);
