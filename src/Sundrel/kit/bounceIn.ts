import { Easing } from 'react-native';

/** How buttons come up from below the screen. */
export const bounceIn = { duration: 500, easing: Easing.elastic(1), useNativeDriver: false };
