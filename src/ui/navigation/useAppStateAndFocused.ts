import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { type AppStateName, appState } from '@/platform/appState';

/** Whether the app is in front, and whether this screen is. */
export function useAppStateAndFocused(): { appState: AppStateName; focused: boolean } {
  const [state, setState] = useState(appState.current);
  useEffect(() => {
    const subscription = appState.addListener(setState);
    return () => subscription.remove();
  }, []);
  return { appState: state, focused: useIsFocused() };
}
