/*
 * Provides the common look of the cards on the tools screen. ToolCard puts a ToolSurface around a
 * single touchable, while ToolRow and CallOut only lay out content and handle no taps themselves.
 * The chevrons are therefore mere decoration, and the press belongs to the card around them.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { Body1, SubheadEmphasized } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

export const ToolSurface = styled(Card, {
  marginHorizontal: 16,
  marginBottom: 12,
  backgroundColor: theme.colors.cardBackgroundColor,
  shadowOffset: { width: 0, height: 2 },
  shadowRadius: 4,
  shadowOpacity: 0.12,
});

/** A card of the tools screen; all of it is one button. */
export const ToolCard = ({ onPress, children }: PropsWithChildren<{ onPress: () => void }>) => (
  <ToolSurface>
    <Touchable onPress={onPress} style={styles.card}>
      {children}
    </Touchable>
  </ToolSurface>
);

interface ToolRowProps {
  icon: ReactNode;
  name: string;
  /**
   * Only undefined leaves the line out; an empty string still renders a text and takes up the gap.
   */
  description?: string;
  /**
   * Counts as true when left out.
   */
  hasChevron?: boolean;
}

/** Icon, name and description. The children stand below the description, and the icon stays level with the name. */
export const ToolRow = ({
  icon,
  name,
  description,
  hasChevron = true,
  children,
}: PropsWithChildren<ToolRowProps>) => (
  <View style={[styles.row, !!children && styles.atTop]}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.texts}>
      <SubheadEmphasized>{name}</SubheadEmphasized>
      {description !== undefined && <Body1>{description}</Body1>}
      {children}
    </View>
    {hasChevron && <Chevron />}
  </View>
);

/** What leads on, at the lower end of a card. */
export function CallOut({ text, color }: { text: string; color: string }) {
  // One colour serves both the text and the chevron, so the two can't drift apart.
  return (
    <View style={styles.callOut}>
      <Body1 style={[styles.callOutText, { color }]}>{text}</Body1>
      <Chevron color={color} size={20} />
    </View>
  );
}

/**
 * atTop comes after row in the style array and so overrides its centring when there are children.
 * The icon's minimum height equals its width of 56, which keeps small icons in a square and the
 * names of all rows in line. flexShrink lets a long call-out wrap instead of pushing its chevron
 * out of the card.
 */
const styles = StyleSheet.create({
  card: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  atTop: { alignItems: 'flex-start' },
  icon: { width: 56, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 4 },
  callOut: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4, paddingTop: 12 },
  callOutText: { flexShrink: 1, textAlign: 'right' },
});
