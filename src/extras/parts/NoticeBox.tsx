/*
 * Gives notices a common frame: an overlay with a close button and a scrolling column for the
 * children. The button stands outside the scroll view, so it stays in reach however long the text
 * is.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { isIOS } from '@/platform/operatingSystem';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * Repeats accessibilityLabel as a required prop, so that no dialog goes without a name for screen
 * readers.
 */
interface NoticeBoxProps extends ComponentProps<typeof ModalOverlay> {
  accessibilityLabel: string;
  onClose: () => void;
  closesAt?: 'flex-start' | 'flex-end';
}

/** A dialog over the tools screen: a close button, and below it a centred column. */
export function NoticeBox({
  onClose,
  closesAt = 'flex-end',
  children,
  ...overlay
}: PropsWithChildren<NoticeBoxProps>) {
  const { colors } = useTheme();
  // The caller's props are spread last and win: a style passed in replaces styles.box, and with it
  // the width of 90%.
  return (
    <ModalOverlay role="dialog" style={styles.box} {...overlay}>
      <CloseButton
        onPress={onClose}
        fill={colors.chevronColor}
        style={[styles.close, { alignSelf: closesAt }]}
      />
      <ScrollView contentContainerStyle={styles.column}>{children}</ScrollView>
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  box: { width: '90%' },
  close: { margin: isIOS ? 8 : 16, marginBottom: 0 },
  column: { alignItems: 'center', gap: 12, padding: 24, paddingTop: 8, paddingBottom: 12 },
});
