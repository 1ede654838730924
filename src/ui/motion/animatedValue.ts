import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';

/** React Native has this hook too, but React Native Web lacks it. */
export const useAnimatedValue = (start: number): Animated.Value =>
  useState(() => new Animated.Value(start))[0];

type Motion = Partial<
  Pick<Animated.TimingAnimationConfig, 'duration' | 'delay' | 'easing' | 'useNativeDriver'>
>;

/** Starts at `from` as its component appears, and moves to `to` then and whenever that changes. `motion` is a constant. */
export function useMovingValue(from: number, to: number, motion: Motion): Animated.Value {
  const value = useAnimatedValue(from);
  useEffect(() => {
    const move = Animated.timing(value, { useNativeDriver: !isBrowser, ...motion, toValue: to });
    move.start();
    return () => move.stop();
  }, [value, to, motion]);
  return value;
}
