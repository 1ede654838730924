import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { EmptySquare, TickedSquare } from '@/ui/icons/checkboxIcons';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface CheckboxProps {
  selected: boolean;
  onValueChange: (isSelected: boolean) => void;
  disabled?: boolean;
  testID: string;
  accessibilityLabel: string;
  accessibilityHint?: string;
}

/** Agrees to a document. Once that can't be taken back any more, it is grey. */
export function Checkbox({ selected, onValueChange, disabled = false, ...control }: CheckboxProps) {
  const { colors } = useTheme();
  const Box = selected ? TickedSquare : EmptySquare;
  return (
    <Touchable
      {...control}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected, disabled }}
      disabled={disabled}
      style={styles.touchArea}
      onPress={() => onValueChange(!selected)}
    >
      <Box fill={disabled ? colors.lightGray : colors.primary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // A `hitSlop` would lie beneath the link beside the box, and a browser has none.
  touchArea: {
    paddingVertical: 20,
    marginVertical: -20,
    paddingHorizontal: 30,
    marginHorizontal: -30,
    zIndex: 1,
  },
});
