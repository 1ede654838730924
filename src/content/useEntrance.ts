import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';

type Motion = Pick<Animated.TimingAnimationConfig, 'duration' | 'delay' | 'easing'>;

/** Goes from one number to another as its component appears. `motion` is a constant. */
export function useEntrance(from: number, to: number, motion: Motion): Animated.Value {
  const [value] = useState(() => new Animated.Value(from));
  useEffect(() => {
    const entrance = Animated.timing(value, { ...motion, toValue: to, useNativeDriver: !isBrowser });
    entrance.start();
    return () => entrance.stop();
  }, [value, to, motion]);
  return value;
}
