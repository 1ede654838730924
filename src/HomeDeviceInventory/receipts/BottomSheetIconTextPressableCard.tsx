/*
 * A bordered row with an icon and a label, pressable as a whole, for use in a list of choices.
 */
import type { ReactNode } from 'react';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Callout } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

interface CardProps {
  icon: ReactNode;
  text: string;
  onPress: () => void;
}

export const BottomSheetIconTextPressableCard = ({ icon, text, onPress }: CardProps) => (
  <Row onPress={onPress}>
    {icon}
    <Label>{text}</Label>
  </Row>
);

/**
 * At least 56 high, and free to grow with larger text.
 */
const Row = styled(Touchable, {
  minHeight: 56,
  marginTop: 8,
  paddingHorizontal: 16,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  borderWidth: 1,
  borderRadius: 8,
  borderColor: theme.colors.borderPrimaryLight,
});

/**
 * Takes the width that the icon leaves, so a long text wraps inside the row.
 */
const Label = styled(Callout, { flex: 1, fontWeight: '500' });
