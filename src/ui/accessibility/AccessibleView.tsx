/*
 * Draws its children in a plain, scrolling or keyboard-avoiding view, and hides them from the
 * screen reader while the modal context reports an open modal.
 */
import type { ComponentProps, ComponentType } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { useModalContext } from '../modal/ModalContext';

type AccessibleViewProps = ComponentProps<typeof View> &
  ComponentProps<typeof KeyboardAvoidingView> &
  ComponentProps<typeof ScrollView> & { useKeyboardAvoiding?: boolean; useScrollView?: boolean };

/** What layers open over. While one is open, a phone's screen reader passes it by. */
export function AccessibleView({
  useKeyboardAvoiding = false,
  useScrollView = false,
  ...props
}: AccessibleViewProps) {
  const { isModalOpen } = useModalContext();
  // With both flags set, avoiding the keyboard wins and nothing scrolls.
  const Container: ComponentType<AccessibleViewProps> = useKeyboardAvoiding
    ? KeyboardAvoidingView
    : useScrollView
      ? ScrollView
      : View;
  // The first property works on iOS, the second on Android. `props` come last, so a caller's own
  // values replace them.
  return (
    <Container
      accessibilityElementsHidden={isModalOpen}
      importantForAccessibility={isModalOpen ? 'no-hide-descendants' : 'auto'}
      {...props}
    />
  );
}
