/*
 * Asks for a yes or no about a guide that the user has opened, and decides when to ask. The rule
 * and the view are separate: callers check showFeedbackBubble first and then draw FeedbackBubble.
 */
import { View } from 'react-native';
import type { ContentItem } from '@/config/contentItem';
import { Body1 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { type QuestionProps, YesOrNo } from '../overlays/YesOrNo';

export interface GuideItem extends ContentItem {
  /** Opened during this visit of the screen. */
  userVisited?: boolean;
  userProvidedFeedback?: boolean;
}

/**
 * All three conditions must hold: a visited, unrated guide "a" shows the bubble while ratedId is
 * "b", and hides it as soon as ratedId is "a", even before userProvidedFeedback is set.
 */
export const showFeedbackBubble = (item: GuideItem, ratedId: string): boolean =>
  Boolean(item.userVisited) && ratedId !== item.id && !item.userProvidedFeedback;

export const FeedbackBubble = ({ question, onPressSentiment }: QuestionProps) => (
  <Panel>
    <Body1 style={{ flexShrink: 1, maxWidth: '80%' }}>{question}</Body1>
    <YesOrNo onPressSentiment={onPressSentiment} />
  </Panel>
);

const Panel = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingStart: 16,
  paddingEnd: 4,
  borderTopWidth: 1,
  borderTopColor: theme.colors.separator,
});
