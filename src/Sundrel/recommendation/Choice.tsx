/*
 * Provides a pressable area that shows by its outline, and tells screen readers, whether it is
 * chosen, and a card built around it. The choice itself is kept by the caller, which passes in
 * isActive.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Card } from '@/ui/cards/Card';
import { styled, theme } from '@/ui/theme/styled';
import { colors } from '../kit/colors';

interface ChoiceProps {
  isActive: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Outlined while it is chosen. The outline's room is always there, so that nothing moves. */
export const Choice = ({ isActive, style, ...props }: PropsWithChildren<ChoiceProps>) => (
  <Touchable
    {...props}
    accessibilityState={{ selected: isActive }}
    style={[style, { borderWidth: 3, borderColor: isActive ? colors.primary : 'transparent' }]}
  />
);

/**
 * Rounds the outline with the theme's radius.
 */
const RoundedChoice = styled(Choice, { borderRadius: theme.styles.borderRadius });

/**
 * The shadow goes on the outer card, while the caller's style reaches the pressable area inside
 * it.
 */
export const ChoiceCard = (props: PropsWithChildren<ChoiceProps>) => (
  <Card style={softShadow}>
    <RoundedChoice {...props} />
  </Card>
);

export const { softShadow } = StyleSheet.create({
  softShadow: { shadowOpacity: 0.12, shadowOffset: { width: 0, height: 2 } },
});
