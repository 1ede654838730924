/*
 * Slides and fades its children in at the foot of the screen, drawn through a portal. One progress
 * value drives both the opacity and the offset, so the two stay in step. While it is visible, the
 * back button goes to `onDismiss`, and the caller has to change `isVisible` in answer.
 */
import type { PropsWithChildren } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useDismissByBack } from '../modal/useDismissByBack';
import { useReveal } from '../modal/useReveal';
import { Portal } from '../portal/Portal';
import { useDimensions } from '../screen/useDimensions';

interface FloatingActionButtonContainerProps {
  isVisible: boolean;
  /** Called by the back button. */
  onDismiss?: () => void;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
}

const slide = { duration: 200, easing: Easing.ease, useNativeDriver: false };

/** Slides a floating action up from the bottom of the screen that the nearest portal host holds. */
export function FloatingActionButtonContainer({
  isVisible,
  onDismiss,
  style,
  children,
}: PropsWithChildren<FloatingActionButtonContainerProps>) {
  // Touches follow `isVisible` and drawing follows `isDrawn`, so a layer on its way out lets taps
  // through at once.
  const { progress, isDrawn } = useReveal(isVisible, slide);
  const { height } = useDimensions().window;
  useDismissByBack(isVisible, onDismiss);

  // In a window 800 high the content starts 400 below its place, is 200 below at half the progress
  // and ends at 0.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height / 2, 0] });
  return (
    <Portal>
      <Animated.View
        style={[
          styles.layer,
          { opacity: progress, pointerEvents: isVisible ? 'auto' : 'none' },
          !isDrawn && styles.gone,
        ]}
      >
        <Animated.View style={[styles.content, style, { transform: [{ translateY }] }]}>
          {children}
        </Animated.View>
      </Animated.View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', bottom: 30, width: '100%', flexDirection: 'column-reverse' },
  gone: { display: 'none' },
  content: { width: '100%', backgroundColor: 'transparent', elevation: 5 },
});
