/*
 * Lays out icons in a row that ends in a dashed plus sign. The row reports its width on layout,
 * and if it is narrow and wrapping is allowed, the plus sign moves to a second row.
 */
import Plus from 'lucide-react-native/icons/plus';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface IconRowProps {
  icons: readonly { key: string; icon: ReactNode }[];
  /** In a narrow row the last drawing moves to a row of its own. */
  canWrap: boolean;
}

/**
 * The limit itself counts as narrow: 200 wraps, 201 doesn't. For scale, three icons 44 wide with
 * their margins take 156, and the plus sign 44.
 */
const narrow = 200;

/** The tools behind a card, and a sign that there is more. */
export function IconRow({ icons, canWrap }: IconRowProps) {
  // False until the first layout, so the plus sign starts out in the icons' row.
  const [isNarrow, setNarrow] = useState(false);
  const isWrapped = canWrap && isNarrow;
  return (
    <View style={styles.rows}>
      <View
        testID="icon-row"
        style={styles.row}
        onLayout={({ nativeEvent }) => setNarrow(nativeEvent.layout.width <= narrow)}
      >
        {icons.map(({ key, icon }) => (
          <View key={key} style={styles.icon}>
            {icon}
          </View>
        ))}
        {!isWrapped && <More />}
      </View>
      {isWrapped && (
        <View style={styles.row}>
          <More />
        </View>
      )}
    </View>
  );
}

function More() {
  const { primary } = useTheme().colors;
  return (
    <View testID="more-tools" style={styles.icon}>
      <View style={[styles.more, { borderColor: primary }]}>
        <Plus size={20} color={primary} aria-hidden />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { marginTop: 8, marginLeft: -4, marginRight: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { margin: 4 },
  more: {
    width: 36,
    height: 36,
    borderRadius: 10,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
