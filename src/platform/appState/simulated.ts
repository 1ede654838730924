/*
 * Reads the app's state from presence and lets controls change it there.
 */
import { presence } from '../phone/presence';
import type { AppStates } from '.';

export const appState: AppStates = {
  current: presence.current,
  addListener: (listener) => ({ remove: presence.onChange(listener) }),
};

export const controls = {
  change: presence.change,
};
