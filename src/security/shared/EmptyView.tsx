/*
 * Fills the place of an empty list with an icon, a title and one button, whose action belongs to
 * the caller. The icon is hidden from screen readers, as the title says it all.
 */
import ClipboardCheck from 'lucide-react-native/icons/clipboard-check';
import { StyleSheet, View } from 'react-native';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface EmptyViewProps {
  title: string;
  btnTitle: string;
  onActionPress: () => void;
}

export function EmptyView({ title, btnTitle, onActionPress }: EmptyViewProps) {
  // Read at render, since the style sheet below is made only once and couldn't follow a change of
  // theme.
  const { colors } = useTheme();
  return (
    <View style={styles.column}>
      <ClipboardCheck size={96} strokeWidth={1} color={colors.emptyViewIconColor} aria-hidden />
      <Subhead style={[styles.title, { color: colors.carouselInfoTextColor }]}>{title}</Subhead>
      <DarkButton title={btnTitle} onPress={onActionPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16, marginHorizontal: 32, marginTop: 40 },
  title: { textAlign: 'center' },
});
