/*
 * Builds the entrance animation of the approval and returns one style for the whole and one for
 * its lower part. The values live in state, so later renders keep them and a changed isPlayed or
 * window height has no effect.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { useDimensions } from '@/ui/screen/useDimensions';

const part = (opacity: number, shift: number) => ({
  opacity: new Animated.Value(opacity),
  shift: new Animated.Value(shift),
});

const styleOf = ({ opacity, shift }: ReturnType<typeof part>) => ({
  opacity,
  transform: [{ translateY: shift }],
});

/**
 * The native driver is switched off in browsers, which have no native side to run it.
 */
const move = (value: Animated.Value, toValue: number, delay = 0) =>
  Animated.timing(value, { toValue, delay, duration: 400, useNativeDriver: !isBrowser });

/** The good news shows alone first, then rises and makes room for the cards. Otherwise all stands in place. */
export function useSplash(isPlayed: boolean) {
  const { height } = useDimensions().window;
  const [{ whole, lower, splash }] = useState(() => {
    if (!isPlayed) return { whole: part(1, 0), lower: part(1, 0) };
    const whole = part(0, height / 3);
    const lower = part(0, 50);
    // In a window 900 high, the whole fades in while moving from 300 to 180, rests 1.5 seconds,
    // rises to 16, and then the cards come up from 50. With delays of 200 and 1500 and three moves
    // of 400, this takes 2.9 seconds.
    const splash = Animated.sequence([
      Animated.parallel([move(whole.shift, height / 5, 200), move(whole.opacity, 1, 200)]),
      move(whole.shift, 16, 1500),
      Animated.parallel([move(lower.shift, 0), move(lower.opacity, 1)]),
    ]);
    return { whole, lower, splash };
  });
  useEffect(() => {
    // There is no splash when it isn't played, hence the optional calls.
    splash?.start();
    return () => splash?.stop();
  }, [splash]);
  return { whole: styleOf(whole), lower: styleOf(lower) };
}
