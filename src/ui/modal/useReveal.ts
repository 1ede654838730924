import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useAnimatedValue } from '../motion/animatedValue';

type Timing = Pick<Animated.TimingAnimationConfig, 'duration' | 'easing' | 'useNativeDriver'>;

/**
 * The fraction of an overlay that shows, from 0 to 1. `isDrawn` lasts until the overlay has gone; `onChange`
 * hears true when it starts to show, and false when it has gone.
 */
export function useReveal(isVisible: boolean, timing: Timing, onChange?: (isShown: boolean) => void) {
  const progress = useAnimatedValue(isVisible ? 1 : 0);
  const [isShown, setShown] = useState(isVisible);

  // A screen mounts many overlays: none of them runs frames until it first has a way to go.
  const restsAt = useRef<boolean | undefined>(isVisible);

  const move = useEffectEvent((onEnd?: () => void) => {
    if (restsAt.current === isVisible) return undefined;
    restsAt.current = undefined;
    const animation = Animated.timing(progress, { ...timing, toValue: isVisible ? 1 : 0 });
    animation.start(({ finished }) => finished && onEnd?.());
    return () => animation.stop();
  });
  const report = useEffectEvent((nowShown: boolean) => {
    setShown(nowShown);
    onChange?.(nowShown);
  });

  useEffect(() => {
    if (!isVisible) return move(() => report(false));
    report(true);
    return move();
  }, [isVisible]);

  return { progress, isDrawn: isVisible || isShown };
}
