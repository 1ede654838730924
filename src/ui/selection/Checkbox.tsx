/*
 * Draws a square or circular checkbox from its props and keeps no state: a tap only reports the
 * opposite value, and the mark changes when the parent passes it back.
 */
import { Touchable } from '../accessibility/Touchable';
import { CheckedCircleIcon } from '../icons/CheckedCircleIcon';
import { EmptySquare, TickedSquare } from '../icons/checkboxIcons';
import { UncheckedCircleIcon } from '../icons/UncheckedCircleIcon';
import { useTheme } from '../theme/ThemeProvider';

interface CheckboxProps {
  isSelected?: boolean;
  onValueChange?: (isSelected: boolean) => void;
  variant?: 'square' | 'circle';
  /** Of the selected box, and of an empty circle's ring. */
  fill?: string;
  /** Of the empty box. */
  color?: string;
  accessibilityLabel?: string;
}

export function Checkbox({
  isSelected = false,
  onValueChange,
  variant = 'square',
  fill,
  color,
  accessibilityLabel,
}: CheckboxProps) {
  const { colors } = useTheme();
  // A given fill holds in both states; without one, the theme's colour depends on the selection.
  // The square uses this only when ticked and takes the other colour when empty, while an empty
  // circle uses both.
  const mark = fill ?? (isSelected ? colors.primary : colors.black);
  const empty = color ?? colors.checkboxDeSelectedColor;
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={accessibilityLabel}
      onPress={() => onValueChange?.(!isSelected)}
    >
      {variant === 'square' ? (
        isSelected ? (
          <TickedSquare fill={mark} />
        ) : (
          <EmptySquare fill={empty} />
        )
      ) : isSelected ? (
        <CheckedCircleIcon fill={mark} />
      ) : (
        <UncheckedCircleIcon fill={mark} color={empty} />
      )}
    </Touchable>
  );
}
