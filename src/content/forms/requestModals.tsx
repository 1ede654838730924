import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { BasicModalContent } from '../BasicModalContent';

interface ModalProps {
  visible: boolean;
  onDismiss: () => void;
}

const label = localize('LABEL');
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

const Dialog = ({ title, body, ...modal }: ModalProps & typeof thanks) => (
  <ModalOverlay {...modal} shouldUseModal role="dialog" accessibilityLabel={title} style={styles.box}>
    <BasicModalContent title={title} body={body} onDismiss={modal.onDismiss} />
  </ModalOverlay>
);

export const LifestyleInfoModal = (props: ModalProps) => <Dialog {...lifestyleInfo} {...props} />;

export const ContentRequestThankYouModal = (props: ModalProps) => <Dialog {...thanks} {...props} />;

const styles = StyleSheet.create({ box: { flex: 1, maxWidth: 420, marginHorizontal: 24 } });
