import { useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { useAnimatedValue } from '../motion/animatedValue';

/** An animated value, or one that follows others. */
export interface AnimatedNumber extends Animated.AnimatedNode {
  interpolate(config: Animated.InterpolationConfig<number>): Animated.AnimatedInterpolation<number>;
}

/** How far the way of this many points is covered, from 0 to 1. */
export const calcParallax = (value: AnimatedNumber, distance: number): AnimatedNumber =>
  value.interpolate({ inputRange: [0, distance], outputRange: [0, 1], extrapolate: 'clamp' });

/** A value that follows a scroll view, and the view's scroll handler. */
export function useScrollPosition() {
  return useMemo(() => {
    const position = new Animated.Value(0);
    const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: position } } }], {
      useNativeDriver: !isBrowser,
    });
    return [position, onScroll] as const;
  }, []);
}

/** A value that holds the height of a view, and the view's layout handler. Out of sight, a view keeps its height. */
export function useHeightListener() {
  const height = useAnimatedValue(0);
  const [onLayout] = useState(
    () =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        nativeEvent.layout.height > 0 && height.setValue(nativeEvent.layout.height),
  );
  return [height, onLayout] as const;
}
