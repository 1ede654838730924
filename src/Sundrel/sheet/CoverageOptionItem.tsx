/*
 * Draws one option of a service as a box with its subtype and its price in points below. It keeps
 * no state: the parent decides which option is selected and gets the whole coverage back on a
 * press.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import type { Coverage } from '../data/coverage';
import { colors } from '../kit/colors';
import { Text } from '../kit/Text';

interface CoverageOptionItemProps {
  coverage: Coverage;
  isSelected: boolean;
  onPress: (coverage: Coverage) => void;
}

export const CoverageOptionItem = ({ coverage, isSelected, onPress }: CoverageOptionItemProps) => (
  <Touchable
    accessibilityState={{ selected: isSelected }}
    onPress={() => onPress(coverage)}
    style={styles.item}
  >
    <View style={[styles.box, isSelected && styles.selected]}>
      <Text variant="body1" style={styles.name}>
        {coverage.subType}
      </Text>
    </View>
    <Text variant="caption">{coverage.creditPoints} points</Text>
  </Touchable>
);

/**
 * The selected box has a border wider by 2 and a padding smaller by 2, 3 + 14 against 1 + 16, so
 * selecting it doesn't shift its neighbours. The appended 08 is a faint alpha and requires a
 * primary colour written as six hex digits.
 */
const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: 4 },
  box: { minWidth: 80, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: colors.separator },
  selected: {
    padding: 14,
    borderWidth: 3,
    borderColor: colors.primary,
    backgroundColor: `${colors.primary}08`,
  },
  name: { fontWeight: '500', textAlign: 'center' },
});
