/*
 * Slides the IMEI instructions up from the bottom edge in a modal window. useReveal turns the open
 * flag into an animated progress and a drawn flag; the window follows the drawn flag, while back
 * handling and focus follow the open flag. Closing is left to the parent, which must set
 * showInstructions to false when onClose is called.
 */
import { useRef } from 'react';
import { Animated, Easing, type HostInstance, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { focusTarget } from '@/ui/modal/focusTarget';
import { ModalWindow } from '@/ui/modal/ModalWindow';
import { useDismissByBack } from '@/ui/modal/useDismissByBack';
import { useModalFocus } from '@/ui/modal/useModalFocus';
import { useReveal } from '@/ui/modal/useReveal';
import { useDimensions } from '@/ui/screen/useDimensions';
import { ImeiInstructionsModalScreen } from './ImeiInstructionsModalScreen';

const slide = { duration: 250, easing: Easing.out(Easing.cubic), useNativeDriver: false };

interface ModalProps {
  showInstructions: boolean;
  onClose: () => void;
}

export function ImeiInstructionsViewModalStack({ showInstructions, onClose }: ModalProps) {
  const { progress, isDrawn } = useReveal(showInstructions, slide);
  useDismissByBack(showInstructions, onClose);
  return (
    <ModalWindow isOpen={isDrawn} onDismiss={onClose}>
      <Sheet showInstructions={showInstructions} onClose={onClose} progress={progress} />
    </ModalWindow>
  );
}

/**
 * A component of its own inside the window, so its refs and focus handling belong to the sheet's
 * content and not to the screen that opened it.
 */
function Sheet({ showInstructions, onClose, progress }: ModalProps & { progress: Animated.Value }) {
  const { height } = useDimensions().window;
  const layer = useRef<HostInstance>(null);
  const content = useRef<HostInstance>(null);
  useModalFocus(layer, content, showInstructions, onClose);
  // Progress 0 puts the sheet one full window height down, out of sight, and 1 puts it in place.
  // With a height of 800, a progress of 0.25 gives an offset of 600.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <View ref={layer} accessibilityViewIsModal style={StyleSheet.absoluteFill}>
      <Animated.View
        {...focusTarget}
        ref={content}
        role="dialog"
        accessibilityLabel={localize('LABEL')('How to find the IMEI number.\u200b')}
        style={{ flex: 1, transform: [{ translateY }] }}
      >
        <ImeiInstructionsModalScreen onClose={onClose} />
      </Animated.View>
    </View>
  );
}
