/*
 * Shows the two dialogs of the content request: an explanation of lifestyle content, and the
 * thanks after sending. Each pairs a fixed title and body with the shared Dialog frame, and leaves
 * visibility and closing to its caller.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { BasicModalContent, type ModalContentProps } from '../parts/BasicModalContent';

interface ModalProps {
  visible: boolean;
  onDismiss: () => void;
}

const label = localize('LABEL');
/**
 * The title is used twice, as the visible heading and as the name of the dialog for screen
 * readers, so both stay the same.
 */
const lifestyleInfo = {
  title: label('Lifestyle Content'),
  body: label(
    'Enhance your everyday life with tips and tricks around photography, fitness, social media, and more.',
  ),
};
const thanks = {
  title: label('Thank you for your feedback!'),
  body: label("We'll consider this feedback as we grow our content library."),
};

/**
 * The children arrive inside the rest props and so reach ModalOverlay without being named here.
 */
const Dialog = ({ title, ...modal }: PropsWithChildren<ModalProps & { title: string }>) => (
  <ModalOverlay {...modal} shouldUseModal role="dialog" accessibilityLabel={title} style={styles.box} />
);

const LifestyleInfoModalContent = (props: ModalContentProps) => (
  <BasicModalContent {...lifestyleInfo} {...props} />
);

/**
 * The overlay and its content get the same onDismiss, so the caller can't tell which of them
 * closed the dialog and needs to handle just one case.
 */
export const LifestyleInfoModal = (props: ModalProps) => (
  <Dialog title={lifestyleInfo.title} {...props}>
    <LifestyleInfoModalContent onDismiss={props.onDismiss} />
  </Dialog>
);

const ContentRequestThankYouModalContent = (props: ModalContentProps) => (
  <BasicModalContent {...thanks} {...props} />
);

export const ContentRequestThankYouModal = (props: ModalProps) => (
  <Dialog title={thanks.title} {...props}>
    <ContentRequestThankYouModalContent onDismiss={props.onDismiss} />
  </Dialog>
);

const styles = StyleSheet.create({ box: { flex: 1, maxWidth: 420, marginHorizontal: 24 } });
