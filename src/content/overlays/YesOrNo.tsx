/*
 * Draws the two answers to a yes-or-no question and hands the pressed one up as a sentiment,
 * keeping no record of it.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Callout } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Sentiment } from '../feedback/Sentiment';

export interface QuestionProps {
  question: string;
  onPressSentiment: (sentiment: Sentiment) => void;
}

/**
 * Pairs what is reported with what is read, in the order on screen. The const assertion keeps each
 * entry a pair, so the map below gets a sentiment and a text with their own types.
 */
const answers = [
  [Sentiment.POSITIVE, localize('BUTTON')('Yes')],
  [Sentiment.NEGATIVE, localize('BUTTON')('No')],
] as const;

/**
 * The question's text is left to the parent, which is why only the callback is taken.
 */
export function YesOrNo({ onPressSentiment }: Pick<QuestionProps, 'onPressSentiment'>) {
  const { primary } = useTheme().colors;
  return (
    <View style={styles.row}>
      {answers.map(([sentiment, text]) => (
        <Touchable key={sentiment} onPress={() => onPressSentiment(sentiment)} style={styles.answer}>
          <Callout style={{ color: primary }}>{text}</Callout>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  answer: { minWidth: 56, minHeight: 48, padding: 8, alignItems: 'center', justifyContent: 'center' },
});
