/*
 * Draws a row of dots that shows which page of a carousel is in sight. The row passes one animated
 * position on to its dots, and each dot derives its own colour from it, so no React state is
 * needed here.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Dots {
  radius: number;
  activeColor: string;
  inactiveColor: string;
  /** The page in sight; between two pages while the user swipes. */
  position: Animated.Value;
}

interface CarouselIndicatorProps extends Dots {
  count: number;
  spacing: number;
  style?: StyleProp<ViewStyle>;
}

export function CarouselIndicator({ count, spacing, style, ...dots }: CarouselIndicatorProps) {
  // With one page or none there is nothing to turn to.
  if (count < 2) return null;
  return (
    <View style={[styles.row, { columnGap: spacing }, style]}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <CarouselIndicatorItem key={index} index={index} {...dots} />
      ))}
    </View>
  );
}

function CarouselIndicatorItem({
  index,
  radius,
  activeColor,
  inactiveColor,
  position,
}: Dots & { index: number }) {
  // Dot 1 has the active colour at position 1, an even mix at 1.25 and the inactive colour from
  // 1.5 on. Clamping holds it there for positions farther away.
  const backgroundColor = position.interpolate({
    inputRange: [index - 0.5, index, index + 0.5],
    outputRange: [inactiveColor, activeColor, inactiveColor],
    extrapolate: 'clamp',
  });
  const diameter = 2 * radius;
  return (
    <Animated.View style={{ width: diameter, height: diameter, borderRadius: radius, backgroundColor }} />
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
