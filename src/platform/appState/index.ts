/*
 * Narrows React Native's app state to three names, both when asked and when it changes.
 */
import { AppState } from 'react-native';

export type AppStateName = 'active' | 'background' | 'inactive';

export interface AppStates {
  current(): AppStateName;
  addListener(listener: (state: AppStateName) => void): { remove(): void };
}

/**
 * Anything else, null and undefined included, counts as active.
 */
const known = (state: string | null | undefined): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState: AppStates = {
  current: () => known(AppState.currentState),
  addListener: (listener) => AppState.addEventListener('change', (state) => listener(known(state))),
};
