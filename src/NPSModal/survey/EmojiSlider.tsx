/*
 * Draws the survey's first page and keeps the rating until the user presses Next; only then does
 * the parent hear of it. The slider, the face and the button share that one value. Until the
 * slider reports a choice, the face is faded and the button disabled, so the initial 5 isn't taken
 * for an answer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body, Caption1 } from '@/ui/text/typography';
import { PageTitle } from './PageTitle';
import { RatingSlider } from './RatingSlider';

/** The face for each rating, from 0 to 10. */
const faces = ['😱', '😨', '😟', '😔', '😞', '🙁', '😕', '😐', '🙂', '😃', '😍'];

const label = localize('LABEL');

export function EmojiSlider({ onSubmit }: { onSubmit: (rating: number) => void }) {
  // Also the index into `faces`, so it must be a whole number from 0 to 10.
  const [rating, setRating] = useState(5);
  const [isTouched, setTouched] = useState(false);
  // Serves twice, as the title on the page and as the slider's label for screen readers.
  const question = localize('TITLE')(
    'How likely are you to recommend {{appName}} to a friend or colleague?',
    { appName: whiteLabelConfiguration.whiteLabelName },
  );

  // The touched flag is never reset: once the user has chosen, Next stays enabled.
  const choose = (value: number) => {
    setRating(value);
    setTouched(true);
  };

  return (
    <>
      <PageTitle text={question} />
      <Body style={[styles.face, !isTouched && styles.untouched]}>{faces[rating]}</Body>
      <RatingSlider label={question} value={rating} onChange={choose} />
      <View style={styles.ends}>
        <Caption1>{label('Not likely')}</Caption1>
        <Caption1>{label('Very likely')}</Caption1>
      </View>
      <DarkButton
        title={localize('BUTTON')('Next')}
        disabled={!isTouched}
        onPress={() => onSubmit(rating)}
        testID="nps-next-btn"
      />
    </>
  );
}

const styles = StyleSheet.create({
  face: { fontSize: 48, lineHeight: 60, textAlign: 'center', marginBottom: 12 },
  untouched: { opacity: 0.3 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
});
