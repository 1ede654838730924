/*
 * Decides when the feedback bar may show over a content list, and slides it into place. The hook
 * turns the circumstances into VISIBLE or HIDDEN, and the component draws the bar only if the
 * keyboard is also down. Since a returning keyboard does not turn VISIBLE back into HIDDEN, the
 * bar comes back without a second wait once the keyboard has gone.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { useTimeout } from '@/services/helpers/useTimeout';
import { useAnimatedValue } from '@/ui/motion/animatedValue';
import { ContentListFeedbackSnackbar, type ListFeedbackProps } from './ContentListFeedbackSnackbar';

interface Circumstances {
  keyboardIsDismissed: boolean;
  contentIsAvailable: boolean;
  contentListEndReached: boolean;
}

/** Visible once the reader has reached the end or has had three seconds, and until the results go. */
function useContentListFeedbackSnackbarState({
  keyboardIsDismissed,
  contentIsAvailable,
  contentListEndReached,
}: Circumstances) {
  const [timerHasElapsed, setTimerHasElapsed] = useState(false);
  const [wasEndReached, setEndReached] = useState(false);
  useTimeout(contentIsAvailable && keyboardIsDismissed, 3000, () => setTimerHasElapsed(true));
  useEffect(() => {
    if (!contentIsAvailable) setTimerHasElapsed(false);
    // Reaching the end is remembered: scrolling back up leaves it true, and only the loss of the
    // content clears it.
    setEndReached((earlier) => contentIsAvailable && (earlier || contentListEndReached));
  }, [contentIsAvailable, contentListEndReached]);
  // Effects run after the render, so the flags can still be true in the render that loses the
  // content; the check here hides the bar at once.
  return { state: contentIsAvailable && (wasEndReached || timerHasElapsed) ? 'VISIBLE' : 'HIDDEN' } as const;
}

/**
 * How far the bar is pushed down from the bottom edge: at 48, its bottom padding of 64 leaves 16
 * in view.
 */
const offsets = { HIDDEN: 148, VISIBLE: 48 };
const slide = { duration: 600, easing: Easing.in(Easing.poly(4)), useNativeDriver: !isBrowser };

export function AnimatedContentListFeedbackSnackbar(props: ListFeedbackProps & Circumstances) {
  const { state } = useContentListFeedbackSnackbarState(props);
  const translateY = useAnimatedValue(offsets.HIDDEN);
  const isDrawn = state === 'VISIBLE' && props.keyboardIsDismissed;
  // A native animation ends with its view, so it is taken up again when the keyboard has gone.
  useEffect(() => {
    if (state === 'HIDDEN') translateY.setValue(offsets.HIDDEN);
    if (!isDrawn) return undefined;
    const motion = Animated.timing(translateY, { ...slide, toValue: offsets.VISIBLE });
    motion.start();
    return () => motion.stop();
  }, [state, isDrawn, translateY]);

  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.pinned, { transform: [{ translateY }] }]}>
      <ContentListFeedbackSnackbar {...props} style={styles.bar} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pinned: { position: 'absolute', start: 0, end: 0, bottom: 0 },
  bar: { paddingBottom: 64 },
});
