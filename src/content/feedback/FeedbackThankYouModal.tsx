/*
 * Thanks the user for a rating in a dialog that fades in, with a title chosen by the sentiment and
 * one body text for both cases. The exported component uses `visible` for the overlay alone. The
 * dismiss handler goes to the overlay and, with the other props, to the content, so both can close
 * the dialog.
 */
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { BasicModalContent, type ModalContentProps } from '../parts/BasicModalContent';
import { Sentiment } from './Sentiment';

type ThankYouProps = ModalContentProps & { sentiment: Sentiment };

/**
 * Looked up twice per drawing, for the visible title and for the dialog's accessibility label, so
 * the two can't differ.
 */
const titles = {
  [Sentiment.POSITIVE]: localize('LABEL')('Thanks!'),
  [Sentiment.NEGATIVE]: localize('LABEL')('Thank you for your feedback!'),
};
const body = localize('LABEL')("We'll use this to improve our content library.");

const FeedbackThankYouModalContent = ({ sentiment, ...content }: ThankYouProps) => (
  <BasicModalContent title={titles[sentiment]} body={body} {...content} />
);

export const FeedbackThankYouModal = ({ visible, ...content }: ThankYouProps & { visible: boolean }) => (
  <ModalOverlay
    visible={visible}
    onDismiss={content.onDismiss}
    animation="fade"
    role="dialog"
    accessibilityLabel={titles[content.sentiment]}
    style={styles.box}
  >
    <FeedbackThankYouModalContent {...content} />
  </ModalOverlay>
);

const styles = StyleSheet.create({ box: { flex: 1, maxWidth: 420, marginHorizontal: 24 } });
