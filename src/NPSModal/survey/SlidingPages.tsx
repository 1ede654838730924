/*
 * Lays the pages in a row and moves the row sideways until the wanted one fills the window. While
 * it moves, the page that is left and the page that comes are both visible; afterwards the others
 * are hidden again.
 */
import { Children, type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimatedValue } from '@/ui/motion/animatedValue';

/**
 * In milliseconds; the page titles use it too, for moving the focus.
 */
export const slideTime = 200;

/** Pages side by side, as wide as what holds them, of which one shows. */
export function SlidingPages({ page, children }: PropsWithChildren<{ page: number }>) {
  const pages = Children.toArray(children);
  const position = useAnimatedValue(page);
  // The page where the last finished slide ended. It lags behind `page` during a slide, which
  // keeps the old page in sight.
  const [settledPage, setSettledPage] = useState(page);

  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: page,
      duration: slideTime,
      easing: Easing.ease,
      useNativeDriver: false,
    });
    // A slide that is stopped reports `finished` as false, so only a completed one hides the page
    // it left.
    slide.start(({ finished }) => finished && setSettledPage(page));
    return () => slide.stop();
  }, [page, position]);

  // The range goes on beyond its ends, so page 2 gives -200%.
  const left = position.interpolate({ inputRange: [0, 1], outputRange: ['0%', '-100%'] });
  return (
    <View style={styles.window}>
      <Animated.View style={[styles.row, { left }]}>
        {pages.map((content, index) => {
          // From 0 to 1, both pages are seen until the slide ends; then only 1 is.
          const isSeen = index === page || index === settledPage;
          return (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
              key={index}
              aria-hidden={index !== page}
              style={[styles.page, !isSeen && unseen]}
            >
              {content}
            </View>
          );
        })}
      </Animated.View>
    </View>
  );
}

/** Keeps its place, but the keyboard of a browser can't reach it. */
const unseen = { visibility: 'hidden' } as object as ViewStyle;

/**
 * Without `flexShrink: 0` the pages would share one window's width instead of each filling it.
 */
const styles = StyleSheet.create({
  window: { width: '100%', overflow: 'hidden' },
  row: { flexDirection: 'row', width: '100%' },
  page: { width: '100%', flexShrink: 0, paddingHorizontal: 20, paddingBottom: 12 },
});
