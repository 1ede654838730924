/*
 * Frames its children in a card, under a heading with an EDIT button beside it. The card knows
 * nothing of what it shows and just reports the press.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Card } from '@/ui/cards/Card';
import { Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface EditableCardProps {
  heading: string;
  onEdit: () => void;
  /**
   * Replaces the visible "EDIT" for screen readers. It helps to set it where several cards share a
   * screen, since their buttons would otherwise sound alike.
   */
  editLabel?: string;
  editHint?: string;
  testID?: string;
}

/** Something to confirm, with a way to change it. */
export function EditableCard({
  heading,
  onEdit,
  editLabel,
  editHint,
  testID,
  children,
}: PropsWithChildren<EditableCardProps>) {
  const { colors } = useTheme();
  return (
    <Card testID={testID} style={styles.card}>
      <View style={styles.content}>
        <View style={styles.head}>
          <Headline style={styles.heading}>{heading}</Headline>
          <Touchable onPress={onEdit} accessibilityLabel={editLabel} accessibilityHint={editHint}>
            <Headline style={{ color: colors.primary }}>{localize('BUTTON')('EDIT')}</Headline>
          </Touchable>
        </View>
        {children}
      </View>
    </Card>
  );
}

/**
 * `flex: 1` on the heading takes up the free width, which pushes the button to the right edge and
 * lets a long heading wrap.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 16 },
  content: { padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 8 },
  heading: { flex: 1 },
});
