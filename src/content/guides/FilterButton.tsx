/*
 * Draws the pressable row that leads to the category filter: an icon and a label in the theme's
 * primary colour, then a badge with the number the caller passes in, left out at zero.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Callout } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import {
  ContentItemFilterIconView,
  CountBadge,
  filterByCategory,
} from '../filter/ContentItemFilterStatusView';

/** Its badge counts what is ticked, applied or not. */
export function FilterButton({ ticked, onPress }: { ticked: number; onPress: () => void }) {
  const { primary } = useTheme().colors;
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <ContentItemFilterIconView fill={primary} />
      <Callout style={{ flexShrink: 1, color: primary }}>{filterByCategory}</Callout>
      {ticked > 0 && <CountBadge>{ticked}</CountBadge>}
    </Touchable>
  );
}

/**
 * Aligned to the start, the touch area stays as wide as its content.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
});
