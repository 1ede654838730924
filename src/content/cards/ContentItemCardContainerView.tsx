/*
 * Wraps any card content in a pressable surface with the thumb buttons laid over it. The title and
 * subtitle belong to the props for the sake of cards built on this one, and aren't drawn here.
 */
import type { PropsWithChildren } from 'react';
import { Card } from '@/ui/cards/Card';
import { styled, theme } from '@/ui/theme/styled';
import { type ThumbActions, ThumbButtons } from './ThumbButtons';

export interface ContentCardProps extends ThumbActions {
  title: string;
  subTitle?: string;
  onPress: () => void;
}

/** The thumbs lie over the card's corner: inside its button, a screen reader couldn't reach them. */
export const ContentItemCardContainerView = ({
  onPress,
  onThumbsUp,
  onThumbsDown,
  children,
}: PropsWithChildren<ContentCardProps>) => (
  <Surface onPress={onPress} overlay={<ThumbButtons onThumbsUp={onThumbsUp} onThumbsDown={onThumbsDown} />}>
    {children}
  </Surface>
);

/**
 * Made once at module level; made during a render, it would be a new component each time and
 * remount its children.
 */
const Surface = styled(Card, {
  backgroundColor: theme.colors.cardViewColor,
  shadowColor: 'black',
  shadowOpacity: 0.15,
  shadowOffset: { width: 0, height: 2 },
  shadowRadius: 4,
});
