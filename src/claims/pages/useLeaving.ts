import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useBackListener } from '@/ui/navigation/useBackListener';

/** Gives the back button, and a press on the open tab, to `onLeave`, as the header's back control is. */
export function useLeaving(onLeave: () => void): void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const leave = useEffectEvent(onLeave);

  useBackListener(() => {
    onLeave();
    return true;
  }, isFocused);

  useEffect(() => {
    if (!isFocused) return;
    // The tab that is open leads back to its first screen.
    return navigation
      .getParent<BottomTabNavigationProp<ParamListBase> | undefined>()
      ?.addListener('tabPress', (event) => {
        event.preventDefault();
        leave();
      });
  }, [navigation, isFocused]);
}
