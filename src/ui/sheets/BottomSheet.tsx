/*
 * Slides a sheet up over a darkened backdrop, in a modal window. One animated progress value
 * drives both the backdrop's opacity and the sheet's offset. Visibility starts the movement, while
 * a separate drawn state decides whether the window is open. Taps above the sheet and the back
 * button lead to the same dismiss callback, which is withheld from the window and the tap area
 * once the sheet is no longer visible.
 */
import { type PropsWithChildren, useRef } from 'react';
import {
  Animated,
  type DimensionValue,
  Easing,
  type HostInstance,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { nameInBrowser } from '../accessibility/nameInBrowser';
import { focusTarget } from '../modal/focusTarget';
import { ModalWindow } from '../modal/ModalWindow';
import { useDismissByBack } from '../modal/useDismissByBack';
import { useModalFocus } from '../modal/useModalFocus';
import { useReveal } from '../modal/useReveal';
import { useSecondTapGuard } from '../modal/useSecondTapGuard';
import { useDimensions } from '../screen/useDimensions';
import { BottomSheetHeader, type BottomSheetHeaderProps } from './BottomSheetHeader';

interface BottomSheetProps {
  isVisible: boolean;
  /** Called by a tap above the sheet and by the back button. */
  onDismiss?: () => void;
  header?: BottomSheetHeaderProps;
  /**
   * Limits header and content together, to 80% if left out. It is applied after the body's style,
   * so a maximum height given there has no effect.
   */
  maxHeight?: DimensionValue;
  /** Of the sheet's body. */
  style?: StyleProp<ViewStyle>;
  /** These three describe the area above the sheet. */
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

const slide = { duration: 300, easing: Easing.out(Easing.exp), useNativeDriver: !isBrowser };

/** A sheet that slides up from the bottom edge, in a window of the system's own. */
export function BottomSheet({ isVisible, onDismiss, ...sheet }: PropsWithChildren<BottomSheetProps>) {
  const { progress, isDrawn } = useReveal(isVisible, slide);
  useDismissByBack(isVisible, onDismiss);
  return (
    <ModalWindow isOpen={isDrawn} onDismiss={isVisible ? onDismiss : undefined}>
      <Layer {...sheet} isVisible={isVisible} onDismiss={onDismiss} progress={progress} />
    </ModalWindow>
  );
}

/**
 * Draws the backdrop, the area above the sheet and the sheet itself. What remains in the rest
 * props is the accessibility description, which goes to the area above.
 */
function Layer({
  isVisible,
  onDismiss,
  header,
  maxHeight = '80%',
  style,
  progress,
  children,
  ...above
}: PropsWithChildren<BottomSheetProps & { progress: Animated.Value }>) {
  const { height } = useDimensions().window;
  const layer = useRef<HostInstance>(null);
  const body = useRef<HostInstance>(null);
  const guard = useSecondTapGuard(isVisible);
  useModalFocus(layer, body, isVisible, onDismiss);

  // At a progress of 0.5 in a window 800 high, the backdrop has an opacity of 0.2 and the sheet
  // stands 400 below its place. Starting a whole window height down hides a sheet of any permitted
  // height without measuring it.
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.4] });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  // The backdrop is a sibling of the moving part, so it fades in place. The tap area comes before
  // the body, which therefore lies over it and keeps its own touches.
  return (
    <View ref={layer} style={[StyleSheet.absoluteFill, guard]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity }]} />
      <Animated.View style={[StyleSheet.absoluteFill, styles.bottom, { transform: [{ translateY }] }]}>
        <TouchableWithoutFeedback
          onPress={isVisible ? onDismiss : undefined}
          focusable={false}
          accessibilityRole="button"
          {...above}
        >
          <View style={StyleSheet.absoluteFill} />
        </TouchableWithoutFeedback>
        <View
          ref={body}
          {...focusTarget}
          role={header?.title ? 'dialog' : undefined}
          aria-label={nameInBrowser(header?.title)}
          style={[styles.body, style, { maxHeight }]}
        >
          {header && <BottomSheetHeader {...header} />}
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'black' },
  bottom: { justifyContent: 'flex-end' },
  body: {
    width: '100%',
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 2,
    shadowOpacity: 0.5,
    elevation: 5,
  },
});
