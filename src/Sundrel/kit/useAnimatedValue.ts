import { useState } from 'react';
import { Animated, Easing } from 'react-native';

export const useAnimatedValue = (start: number): Animated.Value =>
  useState(() => new Animated.Value(start))[0];

/** How buttons come up from below the screen. */
export const bounceIn = { duration: 500, easing: Easing.elastic(1), useNativeDriver: false };
