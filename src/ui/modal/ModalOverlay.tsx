/*
 * Draws a dimmed layer with a box in its middle, either through the app's portal or in a window of
 * its own. ModalOverlay turns visible into a progress value and an isDrawn flag, which outlasts
 * visible while the layer fades out; Layer uses the progress for opacity and slide, and takes care
 * of focus and keyboard. What should end at once on closing follows visible, and what has to last
 * through the fade follows isDrawn.
 */
import { type PropsWithChildren, useRef } from 'react';
import {
  Animated,
  Easing,
  type HostInstance,
  type Role,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { nameInBrowser } from '../accessibility/nameInBrowser';
import { Portal } from '../portal/Portal';
import { useDimensions } from '../screen/useDimensions';
import { styled, theme } from '../theme/styled';
import { focusTarget } from './focusTarget';
import { ModalWindow } from './ModalWindow';
import { OutsideArea } from './OutsideArea';
import { useDismissByBack } from './useDismissByBack';
import { useKeyboardOverlap } from './useKeyboardOverlap';
import { useModalFocus } from './useModalFocus';
import { useReveal } from './useReveal';
import { useSecondTapGuard } from './useSecondTapGuard';

interface ModalOverlayProps extends BoxProps {
  visible: boolean;
  /** Called by a tap outside the box and by the back button. */
  onDismiss?: () => void;
  /** Told true when showing starts, false when the overlay has faded out. */
  onFadeState?: (isShown: boolean) => void;
  /**
   * The opacity fades in both cases; 'slideUp' moves the box as well.
   */
  animation?: 'fade' | 'slideUp';
  /** Draws in a window of the system's own, above other windows. */
  shouldUseModal?: boolean;
}

interface BoxProps {
  style?: StyleProp<ViewStyle>;
  role?: Role;
  accessibilityLabel?: string;
}

const fade = { duration: 200, easing: Easing.ease, useNativeDriver: false };

/** A box in the middle of the dimmed screen. It keeps its content's state while it is hidden. */
export function ModalOverlay({
  visible,
  onDismiss,
  onFadeState,
  animation = 'fade',
  shouldUseModal = false,
  ...box
}: PropsWithChildren<ModalOverlayProps>) {
  const { progress, isDrawn } = useReveal(visible, fade, onFadeState);
  const guard = useSecondTapGuard(visible);
  // This ends with visible and not with the fade, so a back press during the fade-out goes on to
  // the screen.
  useDismissByBack(visible, onDismiss);

  // A hidden layer gets display: none instead of being left out of the tree, as unmounting would
  // lose the state of its content.
  const layer = (
    <View style={[StyleSheet.absoluteFill, !isDrawn && styles.hidden, guard]}>
      <Layer
        {...box}
        isOpen={visible}
        slides={animation !== 'fade'}
        progress={progress}
        onPressOutside={onDismiss}
      />
    </View>
  );
  if (!shouldUseModal) return <Portal>{layer}</Portal>;
  // The window stays open through the fade-out, so its handler is taken away as soon as visible is
  // false; a back press would otherwise dismiss a second time.
  return (
    <ModalWindow isOpen={isDrawn} onDismiss={visible ? onDismiss : undefined}>
      {layer}
    </ModalWindow>
  );
}

interface LayerProps extends BoxProps {
  isOpen: boolean;
  slides: boolean;
  /**
   * Runs from 0, transparent, to 1, fully shown.
   */
  progress: Animated.Value;
  onPressOutside?: () => void;
}

function Layer({
  isOpen,
  slides,
  progress,
  onPressOutside,
  style,
  accessibilityLabel,
  ...box
}: PropsWithChildren<LayerProps>) {
  const { height } = useDimensions().window;
  // The layer ends at the window's lower edge, so its padding is the covered height. In a window
  // of 800 with the keyboard's top at 500 it is 300, and the box is centred in the upper 500.
  const paddingBottom = useKeyboardOverlap(height);
  const layer = useRef<HostInstance>(null);
  const content = useRef<HostInstance>(null);
  useModalFocus(layer, content, isOpen, onPressOutside);

  // With a height of 800 the box starts 400 below its place, is 200 below at half the progress,
  // and ends at 0.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height / 2, 0] });
  // The outside area comes first and so lies beneath its sibling, the box; a press on the box
  // doesn't dismiss.
  return (
    <Animated.View
      ref={layer}
      accessibilityViewIsModal={isOpen}
      style={[styles.layer, { paddingBottom, opacity: progress }]}
    >
      <OutsideArea onPress={onPressOutside} style={styles.dimmed} />
      <Box
        {...box}
        {...focusTarget}
        ref={content}
        accessibilityLabel={nameInBrowser(accessibilityLabel)}
        style={[style, slides && { transform: [{ translateY }] }]}
      />
    </Animated.View>
  );
}

const Box = styled(Animated.View, {
  borderRadius: theme.styles.borderRadius,
  backgroundColor: theme.colors.dialogBoxColor,
  shadowColor: 'black',
  shadowOffset: { width: 0, height: 2 },
  shadowRadius: 2,
  shadowOpacity: 0.5,
  elevation: 5,
  maxHeight: '80%',
});

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  hidden: { display: 'none' },
  dimmed: { backgroundColor: 'black', opacity: 0.6 },
});
