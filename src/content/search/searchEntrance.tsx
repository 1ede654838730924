/*
 * Animates the opening of the search screen: the bar rises to the top while a separator fades in
 * and the content slides up from below. Each part starts its own motion, and the shared timings
 * make them end together.
 */
import { type ComponentProps, type PropsWithChildren, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '@/platform/operatingSystem';
import { useTimeout } from '@/services/helpers/useTimeout';
import { SearchBar } from '@/ui/inputs/SearchBar';
import { useMovingValue } from '@/ui/motion/animatedValue';
import { useTheme } from '@/ui/theme/ThemeProvider';

const easing = Easing.inOut(Easing.poly(4));
const rise = { duration: 1000, easing };
/**
 * 500 of delay and 500 of motion finish along with the rise of 1000.
 */
const follow = { delay: 500, duration: 500, easing };

/** Rises from where the bar that opened the search stands. */
export function AnimatedSearchBar({
  startingY,
  style,
  ...bar
}: ComponentProps<typeof SearchBar> & { startingY: number }) {
  const { top } = useSafeAreaInsets();
  // On iOS the top inset is taken off: with a start of 300 and an inset of 50, the bar begins at
  // 250.
  const translateY = useMovingValue(startingY - (isIOS ? top : 0), 0, rise);
  const [showBack, setShowBack] = useState(false);
  useTimeout(true, 250, () => setShowBack(true));
  // The margins are added only when the caller passes a style.
  return (
    <Animated.View style={{ transform: [{ translateY }] }}>
      <SearchBar {...bar} autoFocus showBack={showBack} style={style && [styles.margins, style]} />
    </Animated.View>
  );
}

export function SeparatorView() {
  const backgroundColor = useTheme().colors.separator;
  return <Animated.View style={{ height: 1, backgroundColor, opacity: useMovingValue(0, 1, follow) }} />;
}

export function ContainerView({ children }: PropsWithChildren) {
  // Begins one window height down, so the content starts out of view.
  const translateY = useMovingValue(useWindowDimensions().height, 0, follow);
  return (
    <Animated.View style={[styles.container, { transform: [{ translateY }] }]}>{children}</Animated.View>
  );
}

const styles = StyleSheet.create({
  margins: { marginStart: 18, marginEnd: 18, marginTop: 12, marginBottom: 20 },
  container: { flex: 1, overflow: 'hidden' },
});
