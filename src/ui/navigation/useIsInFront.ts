import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

const isOutsideScreens = () => true;

/** Whether the user sees the screen that holds the caller. What stands outside all screens is always in front. */
export function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const ends = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  const isFocused = navigation?.isFocused ?? isOutsideScreens;
  return useSyncExternalStore(subscribe, isFocused, isFocused);
}
