/*
 * Draws a pressable row with a title, a description and a chevron, and a separator below it.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Chevron } from '@/ui/icons/Chevron';
import { Separator } from '@/ui/text/Separator';
import { Body1, Headline } from '@/ui/text/typography';

interface ListItemProps {
  title: string;
  description: string;
  /**
   * Called without arguments: the press event isn't passed on.
   */
  onPress: () => void;
  intentSeparator?: boolean;
}

/** A row that leads to another screen. */
export const ListItem = ({ title, description, onPress, intentSeparator = true }: ListItemProps) => (
  <View>
    <Touchable accessibilityRole="button" onPress={() => onPress()} style={styles.row}>
      <View style={styles.texts}>
        <Headline>{title}</Headline>
        <Body1>{description}</Body1>
      </View>
      <Chevron />
    </Touchable>
    <Separator intentLeft={intentSeparator} />
  </View>
);

/**
 * The texts take up the width that is left, so a long description wraps and the chevron keeps its
 * place at the end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, paddingBottom: 12 },
  texts: { flex: 1, gap: 8 },
});
