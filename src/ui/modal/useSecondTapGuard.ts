import { useEffect, useState } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { useAnimatedValue } from '../motion/animatedValue';

/** Two taps of an impatient finger lie closer together. In milliseconds. */
const pause = 300;
const wait = { toValue: 1, duration: pause, useNativeDriver: false };

/**
 * For the root of a layer, on its way in and out: a second tap on what has opened or closed it must reach neither its
 * own buttons nor what lies beneath.
 */
export function useSecondTapGuard(isOpen: boolean): ViewStyle | undefined {
  const clock = useAnimatedValue(0);
  const [takesTaps, setTakesTaps] = useState(false);
  useEffect(() => {
    if (!isOpen) return;
    clock.setValue(0);
    const opening = Animated.timing(clock, wait);
    opening.start(({ finished }) => finished && setTakesTaps(true));
    return () => {
      opening.stop();
      setTakesTaps(false);
    };
  }, [isOpen, clock]);
  return isOpen && takesTaps ? undefined : styles.deaf;
}

// Browsers know this value from a sheet only.
const styles = StyleSheet.create({ deaf: { pointerEvents: 'box-only' } });
