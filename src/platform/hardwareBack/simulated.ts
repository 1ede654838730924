import { onReset } from '../phone/reset';
import type { BackListener } from '.';
import { connectButton } from './simulatedButton';

const listeners: { listener: BackListener }[] = [];

function addListener(listener: BackListener): { remove(): void } {
  connectButton(pressBack);
  const entry = { listener };
  listeners.push(entry);
  return {
    remove() {
      const place = listeners.indexOf(entry);
      if (place >= 0) listeners.splice(place, 1);
    },
  };
}

/** True when a listener kept the press. */
export const pressBack = (): boolean => listeners.toReversed().some(({ listener }) => listener() === true);

onReset(() => listeners.splice(0));

export const hardwareBack = { addListener };

export const controls = {
  /** Straight to the app, whatever the system shows. */
  press: pressBack,
};
