import type { ComponentProps, ComponentType } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { useModalContext } from '../modal/ModalContext';

type AccessibleViewProps = ComponentProps<typeof View> &
  ComponentProps<typeof KeyboardAvoidingView> &
  ComponentProps<typeof ScrollView> & { useKeyboardAvoiding?: boolean; useScrollView?: boolean };

/** Its content hides from the screen reader while an alert or a picker is open. */
export function AccessibleView({
  useKeyboardAvoiding = false,
  useScrollView = false,
  importantForAccessibility,
  ...props
}: AccessibleViewProps) {
  const { isModalOpen } = useModalContext();
  const importance = importantForAccessibility ?? (isModalOpen ? 'no-hide-descendants' : 'auto');
  const isHidden = importance === 'no-hide-descendants';
  const Container: ComponentType<AccessibleViewProps> = useKeyboardAvoiding
    ? KeyboardAvoidingView
    : useScrollView
      ? ScrollView
      : View;
  return (
    <Container
      accessibilityElementsHidden={isHidden}
      importantForAccessibility={importance}
      {...(isBrowser && { 'aria-hidden': isHidden })}
      {...props}
    />
  );
}
