import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How much of a screen's lower edge lies behind the phone's own bar; in a tab, the tab bar lies there. */
export function useCoveredEdge(): number {
  const isInTab = useContext(BottomTabBarHeightContext) !== undefined;
  const { bottom } = useSafeAreaInsets();
  return isInTab ? 0 : bottom;
}
