/*
 * Gives the support modals a common frame: SupportDialog is the overlay with its box, and Notice
 * fills it with a close button, a heading, a text and the button passed as children. The owner
 * holds the visible state, and onDismiss asks it to change that.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Body, Title } from '@/ui/text/typography';

export interface DialogProps {
  visible: boolean;
  onDismiss: () => void;
}

interface SupportDialogProps extends DialogProps {
  label: string;
  animation?: 'fade' | 'slideUp';
}

/** Most screens hold several of these, so they are empty while they are hidden. */
export function SupportDialog({
  label,
  animation = 'slideUp',
  children,
  ...dialog
}: PropsWithChildren<SupportDialogProps>) {
  // The last value from the overlay's onFadeState. It keeps the children mounted after visible
  // turns false until the overlay reports false, so the box isn't emptied while it is still on
  // screen.
  const [isShown, setShown] = useState(false);
  return (
    <ModalOverlay
      {...dialog}
      role="dialog"
      accessibilityLabel={label}
      animation={animation}
      onFadeState={setShown}
      style={styles.box}
    >
      {(dialog.visible || isShown) && children}
    </ModalOverlay>
  );
}

/**
 * Also used without Notice, by the contents that need a scrolling part.
 */
export const DialogCloseButton = (button: { onPress: () => void; testID?: string }) => (
  <CloseButton {...button} style={styles.close} />
);

interface NoticeProps {
  title: string;
  text: string;
  onClose: () => void;
  closeTestID?: string;
}

/** Says what the button below it will do. */
export const Notice = ({ title, text, onClose, closeTestID, children }: PropsWithChildren<NoticeProps>) => (
  <View>
    <DialogCloseButton onPress={onClose} testID={closeTestID} />
    <Title accessibilityRole="header" style={styles.paragraph}>
      {title}
    </Title>
    <Body style={styles.paragraph}>{text}</Body>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { width: '90%', maxWidth: 480, padding: 16 },
  close: { alignSelf: 'flex-start', marginBottom: 16 },
  paragraph: { textAlign: 'center', marginBottom: 16 },
});
