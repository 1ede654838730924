/*
 * Draws one guide as a card: a caption, an icon for its kind and its title form one press target,
 * with a question about its usefulness below when showFeedbackBubble asks for it. An answer goes
 * to the caller first and is then remembered in the card, so the question can go without waiting
 * for new items from outside.
 */
import Video from 'lucide-react-native/icons/circle-play';
import LinkOut from 'lucide-react-native/icons/external-link';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { FlatCard } from '@/ui/cards/FlatCard';
import { keepsSize } from '@/ui/icons/icon';
import { Callout, Overline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { Sentiment } from '../feedback/Sentiment';
import { FeedbackBubble, type GuideItem, showFeedbackBubble } from './FeedbackBubble';

interface GuideOptionCardProps {
  header?: string;
  /** The list's title, in the display language. */
  section: string;
  item: GuideItem;
  onPress: () => void;
  onPressSentiment: (sentiment: Sentiment, item: GuideItem) => void;
}

const label = localize('LABEL');
/**
 * Keyed by localized titles, since section arrives in the display language. A section that matches
 * none of them gets the general question.
 */
const questionBySection = new Map([
  [label('User Manuals'), label('Was this manual helpful?')],
  [label('Video Guides'), label('Was this video helpful?')],
  [label('Tips & Tricks'), label('Was this tip helpful?')],
  [label('How-To Guides'), label('Was this helpful?')],
]);
const generalQuestion = label('Was this content helpful?');

export function GuideOptionCard({ header, section, item, onPress, onPressSentiment }: GuideOptionCardProps) {
  const { colors } = useTheme();
  // Holds an id and not a flag, so a rating stays tied to one guide even if the card is later
  // given another item.
  const [ratedId, setRatedId] = useState('');
  // Every type but the linked video gets the external-link icon.
  const KindIcon = item.type === 'LinkedVideoContentItem' ? Video : LinkOut;
  return (
    <FlatCard style={[styles.card, { backgroundColor: colors.cardViewColor }]}>
      <Touchable onPress={onPress} style={styles.guide}>
        <View style={styles.top}>
          <Caption>{header}</Caption>
          <KindIcon size={20} color={colors.primary} style={keepsSize} aria-hidden />
        </View>
        <Callout>{item.title}</Callout>
      </Touchable>
      {showFeedbackBubble(item, ratedId) && (
        <FeedbackBubble
          question={questionBySection.get(section) ?? generalQuestion}
          onPressSentiment={(sentiment) => {
            // The bubble lies outside the Touchable, so an answer does not open the guide as well.
            onPressSentiment(sentiment, item);
            setRatedId(item.id);
          }}
        />
      )}
    </FlatCard>
  );
}

export const Caption = styled(Overline, {
  flexShrink: 1,
  textTransform: 'uppercase',
  color: theme.colors.carouselInfoTextColor,
});

const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  guide: { gap: 4, padding: 16 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
