/*
 * Puts a check mark in a theme colour before a title. The mark is hidden from screen readers, so
 * the title alone is read. The title takes the width that the mark leaves, and a long one wraps
 * there.
 */
import { StyleSheet, View } from 'react-native';
import { CheckedCircleIcon } from '../icons/CheckedCircleIcon';
import { useTheme } from '../theme/ThemeProvider';
import { Subhead } from './typography';

/** One line of a list of what a tool does. */
export function DescriptionItem({ title }: { title: string }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <View aria-hidden>
        <CheckedCircleIcon fill={colors.imageContainerIconColor} />
      </View>
      <Subhead style={styles.title}>{title}</Subhead>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 14, marginVertical: 7 },
  title: { flex: 1, textAlign: 'left' },
});
