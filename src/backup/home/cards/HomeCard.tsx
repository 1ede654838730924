/*
 * Styled wrappers that give the home's cards one surface colour and one padding of 16, around
 * stacked or side-by-side content.
 */
import { View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { styled, theme } from '@/ui/theme/styled';

export const HomeCard = styled(Card, { backgroundColor: theme.colors.cardViewColor });
export const CardColumn = styled(View, { padding: 16, gap: 8 });
export const CardRow = styled(View, { flexDirection: 'row', alignItems: 'center', padding: 16, gap: 12 });
