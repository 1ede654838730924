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

const hitSlop = { top: 20, bottom: 20, left: 30, right: 30 };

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
      hitSlop={hitSlop}
      onPress={() => onValueChange(!selected)}
    >
      <Box fill={disabled ? colors.lightGray : colors.primary} />
    </Touchable>
  );
}
