/*
 * Runs the survey in a modal with three sliding pages: rating, reason and thanks. `rate` and
 * `explain` each submit their part and move on by a page; the rating stays in state because it is
 * sent again with the reason. The modal is open while the screen wants it and the user is due, or
 * for as long as isKeptOpen holds it.
 */
import { useEffect, useRef, useState } from 'react';
import { type HostInstance, Keyboard, StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { setAccessibilityFocus } from '../../ui/accessibility/setAccessibilityFocus';
import { CloseButton } from '../../ui/buttons/CloseButton';
import { ModalOverlay } from '../../ui/modal/ModalOverlay';
import { EmojiSlider } from './EmojiSlider';
import { FreeformResponseModalItem } from './FreeformResponseModalItem';
import { NPSThankYou } from './NPSThankYou';
import { submitNPSReason, submitNPSScore, useShouldShowNPS } from './npsSurvey';
import { SlidingPages, slideTime } from './SlidingPages';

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
  const shouldShow = useShouldShowNPS();
  const [page, setPage] = useState(0);
  const [rating, setRating] = useState(0);
  // A given rating ends the user's turn, but not this survey.
  const [isKeptOpen, setKeptOpen] = useState(false);

  // One ref serves two headings: it is handed only to that of the current page, so the focus lands
  // there.
  const title = useRef<HostInstance>(null);
  useEffect(() => {
    // The first page needs no move of focus; on the later ones it is delayed by slideTime, the
    // time of the slide.
    if (page > 0) setAccessibilityFocus(title, slideTime);
  }, [page]);

  const rate = (value: number) => {
    setPage(1);
    setRating(value);
    setKeptOpen(true);
    // Passes `value`, because `rating` still holds the previous number until the next render.
    submitNPSScore({ sourceEvent, rating: value });
  };
  const explain = (reason: string) => {
    submitNPSReason({ sourceEvent, rating, reason });
    setKeptOpen(true);
    setPage(2);
  };
  // Called by the close button only; dismissing the overlay merely hides the keyboard.
  const close = () => {
    // Without this the modal would stay open after a rating, whatever the parent does with
    // `visible`.
    setKeptOpen(false);
    onClose();
  };

  return (
    <ModalOverlay
      visible={(visible && shouldShow) || isKeptOpen}
      animation="slideUp"
      onDismiss={hideKeyboard}
      style={styles.card}
    >
      <TouchableWithoutFeedback accessible={false} onPress={hideKeyboard}>
        <View>
          <CloseButton onPress={close} style={styles.close} testID="nps-close-btn" />
          <SlidingPages page={page}>
            <EmojiSlider onSubmit={rate} />
            <FreeformResponseModalItem titleRef={page === 1 ? title : undefined} onSubmit={explain} />
            <NPSThankYou titleRef={page === 2 ? title : undefined} />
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
