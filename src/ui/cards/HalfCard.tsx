/*
 * Draws an icon above a centred label in a card of nearly half the available width. The outer
 * touchable takes the press, and the flat card in it gets no handler, so there is one press
 * target.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Touchable } from '../accessibility/Touchable';
import { styled, theme } from '../theme/styled';
import { FlatCard } from './FlatCard';

interface HalfCardProps {
  icon: ReactNode;
  label: string;
  onPress: () => void;
}

export const HalfCard = ({ icon, label, onPress }: HalfCardProps) => (
  <Half onPress={onPress}>
    <Fill>
      <Column>
        <IconBox>{icon}</IconBox>
        <Label>{label}</Label>
      </Column>
    </Fill>
  </Half>
);

/**
 * Two of these fill 96% of a row, which leaves 4% between them.
 */
const Half = styled(Touchable, { width: '48%', marginBottom: 16 });
/**
 * Grows with the touchable, so the white box fills it when a taller neighbour stretches it.
 */
const Fill = styled(FlatCard, { flexGrow: 1 });
const Column = styled(View, { alignItems: 'center', padding: 24 });
const IconBox = styled(View, {
  width: 60,
  height: 60,
  margin: 8,
  alignItems: 'center',
  justifyContent: 'center',
});
const Label = styled(Text, {
  fontSize: 16,
  fontStyle: 'normal',
  fontWeight: '500',
  lineHeight: 24,
  letterSpacing: 0.15,
  textAlign: 'center',
  color: theme.colors.textNeutral,
});
