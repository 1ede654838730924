/*
 * Gives the live help cards one padding and background color.
 */
import { Card } from '@/ui/cards/Card';
import { styled, theme } from '@/ui/theme/styled';

export const SupportCard = styled(Card, {
  paddingVertical: 8,
  paddingHorizontal: 12,
  backgroundColor: theme.colors.cardViewColor,
});
