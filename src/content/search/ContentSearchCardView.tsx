/*
 * Draws one tappable search result: an icon, the title and, if there is a non-empty subtitle, a
 * bordered chip below it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Body, Caption1 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

interface ContentSearchCardViewProps {
  title: string;
  subTitle?: string;
  /**
   * Called as a plain function and not mounted as a component, so a new arrow function on each
   * render does not remount the icon.
   */
  Icon: () => ReactNode;
  onSearchContentTapped: () => void;
}

export const ContentSearchCardView = ({
  title,
  subTitle,
  Icon,
  onSearchContentTapped,
}: ContentSearchCardViewProps) => (
  <Touchable onPress={onSearchContentTapped} style={styles.row}>
    {Icon()}
    <View style={styles.texts}>
      <Body style={styles.title}>{title}</Body>
      {!!subTitle && <Chip numberOfLines={1}>{subTitle}</Chip>}
    </View>
  </Touchable>
);

/**
 * The column aligns its children to the start, so the chip is as wide as its text, up to the
 * column's full width.
 */
const Chip = styled(Caption1, {
  maxWidth: '100%',
  paddingHorizontal: 8,
  paddingVertical: 2,
  borderRadius: 5,
  borderWidth: 0.5,
  overflow: 'hidden',
  color: theme.colors.searchResultCategoryChipText,
  borderColor: theme.colors.searchResultCategoryChipText,
  backgroundColor: theme.colors.searchResultCategoryChipBackground,
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 18, paddingVertical: 14 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 6 },
  title: { fontWeight: '500' },
});
