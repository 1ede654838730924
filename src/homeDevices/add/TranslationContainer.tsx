/*
 * Slides its children up from below the screen and fades them in. The containers of a list share
 * one queue, in which each holds its turn for 150 ms after starting its spring, so cards follow
 * each other without waiting for the whole movement.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Dimensions } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { type InTurn, makeQueue } from '@/services/helpers/queue';
import { sleep } from '@/services/helpers/sleep';
import { useAnimatedValue } from '@/ui/motion/animatedValue';

const { height } = Dimensions.get('screen');
const STAGGER = 150;

export const calmSpring = { speed: 20, bounciness: 0, useNativeDriver: !isBrowser };

/** One for each list. */
export const useCardAnimationQueue = (): InTurn => useState(makeQueue)[0];

/** Rises into its place, after those that were queued before it. */
export function TranslationContainer({
  queueAnimation,
  children,
}: PropsWithChildren<{ queueAnimation: InTurn }>) {
  const translateY = useAnimatedValue(height);
  useEffect(() => {
    let isGone = false;
    void queueAnimation(async () => {
      // A card that was unmounted while waiting gives up its turn at once, without the pause, so
      // the cards behind it are not held up.
      if (isGone) return;
      Animated.spring(translateY, { ...calmSpring, toValue: 0 }).start();
      await sleep(STAGGER);
    });
    return () => {
      isGone = true;
    };
  }, [queueAnimation, translateY]);

  // The fade is done within the first tenth of the way: with a height of 800, opacity is 0 at 800,
  // 0.5 at 760 and 1 from 720 on. Clamping keeps it at 1 for the rest.
  const opacity = translateY.interpolate({
    inputRange: [0.9 * height, height],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return <Animated.View style={{ opacity, transform: [{ translateY }] }}>{children}</Animated.View>;
}
