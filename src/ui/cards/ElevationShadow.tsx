import { Animated, StyleSheet } from 'react-native';
import { isAndroid, isBrowser } from '@/platform/operatingSystem';
import { styled, theme } from '../theme/styled';

/** The shadow that Android casts by itself from a card's elevation, for browsers, which don't. */
export const ElevationShadow = ({ elevation }: { elevation: Animated.Value }) =>
  isBrowser &&
  isAndroid && (
    <>
      <Low />
      <High style={{ opacity: elevation.interpolate({ inputRange: [2, 8], outputRange: [0, 1] }) }} />
    </>
  );

const shape = { ...StyleSheet.absoluteFill, borderRadius: theme.styles.borderRadius };
const Low = styled(Animated.View, { ...shape, boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.3)' });
const High = styled(Animated.View, { ...shape, boxShadow: '0px 5px 12px rgba(0, 0, 0, 0.3)' });
