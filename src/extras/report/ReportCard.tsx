/*
 * Holds the pieces that the cards of the report share: a titled frame, a text link for the action
 * a card offers, and a row that sets tiles side by side.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Body, Headline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

/** The frame of one tool's figures. */
export const ReportCard = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Frame>
    <Headline accessibilityRole="header">{title}</Headline>
    {children}
  </Frame>
);

export const ReportLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable onPress={onPress}>
    <LinkText>{text}</LinkText>
  </Touchable>
);

export const TileRow = styled(View, { flexDirection: 'row', justifyContent: 'center', gap: 32 });

/**
 * The card above reads this constant when it renders, which is after the whole module has run, so
 * it can stand below its use. The same goes for the text of the link.
 */
const Frame = styled(View, {
  alignItems: 'center',
  gap: 4,
  marginHorizontal: 16,
  marginBottom: 8,
  padding: 16,
  borderRadius: 16,
  borderWidth: 2,
  borderColor: theme.colors.lightBackground,
  backgroundColor: theme.colors.cardViewColor,
  boxShadow: '0 2px 4px rgba(0, 0, 0, 0.12)',
});

const LinkText = styled(Body, {
  paddingVertical: 8,
  color: theme.colors.primary,
  textAlign: 'center',
  textDecorationLine: 'underline',
});
