import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useMovingValue } from '../motion/animatedValue';
import { TOAST_DURATION } from './toasts';

const slide = { duration: 250, useNativeDriver: false };

interface SlidingToastProps {
  isVisible: boolean;
  /** Called when its time is over. Another function starts the time anew. */
  onTimeout: () => void;
}

/** Slides its toast in from the bottom edge, and out again once it is no longer visible. */
export function SlidingToast({ isVisible, onTimeout, children }: PropsWithChildren<SlidingToastProps>) {
  const progress = useMovingValue(0, isVisible ? 1 : 0, slide);

  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(onTimeout, TOAST_DURATION);
    return () => clearTimeout(timer);
  }, [isVisible, onTimeout]);

  // What can't be seen any more mustn't be found by a screen reader either.
  const [isGone, setGone] = useState(false);
  useEffect(() => {
    if (isVisible) return setGone(false);
    const timer = setTimeout(() => setGone(true), slide.duration);
    return () => clearTimeout(timer);
  }, [isVisible]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [112, 0] });
  return (
    <Animated.View
      aria-hidden={!isVisible}
      style={[styles.toast, { opacity: progress, transform: [{ translateY }] }]}
    >
      {!isGone && children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
