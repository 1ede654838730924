import { useState } from 'react';
import { Keyboard, StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useIsRatingAsked } from '@/services/rating/ratingQuestion';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { EmojiSlider } from './survey/EmojiSlider';
import { FreeformResponseModalItem } from './survey/FreeformResponseModalItem';
import { NPSThankYou } from './survey/NPSThankYou';
import { submitNPSReason, submitNPSScore, useShouldShowNPS } from './survey/npsSurvey';
import { SlidingPages } from './survey/SlidingPages';

interface NPSModalProps {
  /** Whether the screen wants the survey now; it shows only to users who are due. */
  visible: boolean;
  /** What the user has just done. */
  sourceEvent: string;
  onClose: () => void;
}

const hideKeyboard = () => Keyboard.dismiss();

/** Asks how likely the user is to recommend the app, and why. */
export function NPSModal({ visible, sourceEvent, onClose }: NPSModalProps) {
  const isDue = useShouldShowNPS() && visible;
  const isRatingAsked = useIsRatingAsked();
  const [isOpen, setOpen] = useState(false);
  // One question at a time: it opens after the store's, and then stays.
  if (isOpen !== isDue && (isOpen || !isRatingAsked)) setOpen(isDue);
  const [page, setPage] = useState(0);
  const [rating, setRating] = useState(0);
  // A given rating ends the user's turn, but not this survey.
  const [isKeptOpen, setKeptOpen] = useState(false);

  const rate = (value: number) => {
    setPage(1);
    setRating(value);
    setKeptOpen(true);
    submitNPSScore({ sourceEvent, rating: value });
  };
  const explain = (reason: string) => {
    submitNPSReason({ sourceEvent, rating, reason });
    setKeptOpen(true);
    setPage(2);
  };
  const close = () => {
    setKeptOpen(false);
    onClose();
  };

  return (
    <ModalOverlay
      visible={isOpen || isKeptOpen}
      animation="slideUp"
      onDismiss={hideKeyboard}
      role="dialog"
      accessibilityLabel={localize('LABEL')('Feedback')}
      style={styles.card}
    >
      <TouchableWithoutFeedback accessible={false} onPress={hideKeyboard}>
        <View>
          <CloseButton onPress={close} style={styles.close} testID="nps-close-btn" />
          <SlidingPages page={page}>
            <EmojiSlider onSubmit={rate} />
            <FreeformResponseModalItem isReached={page === 1} onSubmit={explain} />
            <NPSThankYou isReached={page === 2} />
          </SlidingPages>
        </View>
      </TouchableWithoutFeedback>
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  card: { width: '95%', overflow: 'hidden' },
  close: { alignSelf: 'flex-start', marginTop: 12, marginLeft: 12 },
});
