/*
 * Tells whether the app is in front, from React Native's AppState or, when simulated, from
 * presence.
 */
import { AppState } from 'react-native';
import { isSimulated } from './phone/isSimulated';
import { presence } from './phone/presence';

export type AppStateName = 'active' | 'background' | 'inactive';

export interface AppStates {
  current(): AppStateName;
  addListener(listener: (state: AppStateName) => void): { remove(): void };
}

/**
 * Null, undefined and unfamiliar states count as active, so callers meet only the three names.
 */
const known = (state: string | null | undefined): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

const phoneAppState: AppStates = {
  current: () => known(AppState.currentState),
  addListener: (listener) => AppState.addEventListener('change', (state) => listener(known(state))),
};

const simulatedAppState: AppStates = {
  current: presence.current,
  // What onChange returns ends the subscription, so it serves as remove.
  addListener: (listener) => ({ remove: presence.onChange(listener) }),
};

export const appState = isSimulated ? simulatedAppState : phoneAppState;
