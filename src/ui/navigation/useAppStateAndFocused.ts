import { useState } from 'react';
import { type AppStateName, appState } from '@/platform/appState';
import { useSubscription } from '@/services/helpers/useSubscription';
import { useIsInFront } from './useIsInFront';

/** Whether the app is in front, and whether this screen is. */
export function useAppStateAndFocused(): { appState: AppStateName; focused: boolean } {
  const [state, setState] = useState(appState.current);
  useSubscription(appState.addListener, setState);
  return { appState: state, focused: useIsInFront() };
}
