import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { isAndroid } from '@/platform/operatingSystem';
import { useKeyboardOverlap } from '../modal/useKeyboardOverlap';
import { useCoveredEdge } from './useCoveredEdge';
import { useDimensions } from './useDimensions';

/** How much of a screen lies behind the keyboard. */
export function useCoveredByKeyboard(): number {
  const tabBar = useContext(BottomTabBarHeightContext);
  return useKeyboardOverlap(useDimensions().window.height - (tabBar ?? 0));
}

/**
 * Fills a screen down to the phone's own bar, or to Android's keyboard: the window reaches below both, and doesn't
 * shrink. It is for what an iPhone keeps clear of the keyboard by itself, such as a web page.
 */
export function Uncovered({ style, ...view }: ViewProps) {
  const edge = useCoveredEdge();
  const keyboard = useCoveredByKeyboard();
  const paddingBottom = Math.max(isAndroid ? keyboard : 0, edge);
  return <View {...view} style={[styles.fill, style, { paddingBottom }]} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
