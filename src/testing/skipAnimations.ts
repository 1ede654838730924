import { Animated } from 'react-native';

/** Overlays come and go at once, and nothing turns: otherwise they'd move on after the test has looked. */
export function skipAnimations(): void {
  jest.spyOn(Animated, 'timing').mockImplementation((value, { toValue, duration = 0 }) => ({
    start(onEnd) {
      if (duration > 300) return;
      (value as Animated.Value).setValue(toValue as number);
      onEnd?.({ finished: true });
    },
    stop: () => undefined,
    reset: () => undefined,
    // `Animated.loop` asks.
    _isUsingNativeDriver: () => false,
  }));
}
