/*
 * Draws a titled dialog in a modal overlay: an exit button, a scrolling part with the title and
 * the children, and a row of buttons that stays in place below. It holds no state, so it goes away
 * only when the caller changes `isVisible`. The overlay is given no dismiss handler, which leaves
 * the exit button as the sheet's one request to close. The other buttons just call their handlers.
 */
import type { PropsWithChildren } from 'react';
import { type AccessibilityRole, ScrollView, StyleSheet, type TextStyle, View } from 'react-native';
import { CloseButton } from '../buttons/CloseButton';
import { DarkButton, LightBorderedButton } from '../buttons/PillButtons';
import { ModalOverlay } from '../modal/ModalOverlay';
import { Title2 } from '../text/typography';

export interface FloatingSheetProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  title: string;
  titleTextAlign?: TextStyle['textAlign'];
  /**
   * The text decides whether the button is drawn; with a text but no handler, it is there and a
   * press does nothing.
   */
  primaryButtonText?: string;
  /** "link" when the button opens a page. */
  primaryButtonAccessibilityRole?: AccessibilityRole;
  onPressPrimaryButton?: () => void;
  secondaryButtonText?: string;
  onPressSecondaryButton?: () => void;
  /**
   * The sheet then has no way out of its own, and the caller has to provide one.
   */
  hideExitButton?: boolean;
  onPressCloseButton?: () => void;
  /** Draws in a window of the system's own, above other windows. */
  shouldUseModal?: boolean;
}

/** A titled box over the dimmed screen, with an exit button and up to two more. */
export function FloatingSheet({
  isVisible,
  setIsVisible,
  title,
  titleTextAlign = 'center',
  primaryButtonText,
  primaryButtonAccessibilityRole,
  onPressPrimaryButton,
  secondaryButtonText,
  onPressSecondaryButton,
  hideExitButton,
  onPressCloseButton,
  shouldUseModal,
  children,
}: PropsWithChildren<FloatingSheetProps>) {
  // The request to hide goes first, so if the caller's handler sets the visibility too, the
  // handler has the last word.
  const close = () => {
    setIsVisible(false);
    onPressCloseButton?.();
  };
  return (
    <ModalOverlay
      visible={isVisible}
      shouldUseModal={shouldUseModal}
      role="alertdialog"
      accessibilityLabel={title}
      style={styles.box}
    >
      {!hideExitButton && (
        <CloseButton width={24} height={24} accessibilityHint={title} onPress={close} style={styles.exit} />
      )}
      <ScrollView style={styles.content}>
        <Title2 accessibilityRole="header" style={[styles.title, { textAlign: titleTextAlign }]}>
          {title}
        </Title2>
        {children}
      </ScrollView>
      <View style={styles.buttons}>
        {secondaryButtonText && (
          <LightBorderedButton
            title={secondaryButtonText}
            onPress={() => onPressSecondaryButton?.()}
            style={styles.button}
          />
        )}
        {primaryButtonText && (
          <DarkButton
            title={primaryButtonText}
            onPress={() => onPressPrimaryButton?.()}
            accessibilityRole={primaryButtonAccessibilityRole}
            style={styles.button}
          />
        )}
      </View>
    </ModalOverlay>
  );
}

/**
 * `flexGrow: 0` keeps the scrolling part as high as its content, so a short text gives a low box.
 */
const styles = StyleSheet.create({
  box: { width: '90%', padding: 24, alignItems: 'center' },
  exit: { alignSelf: 'flex-end' },
  content: { flexGrow: 0, alignSelf: 'stretch' },
  title: { marginBottom: 10 },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 16 },
  button: { flex: 1, marginTop: 24 },
});
