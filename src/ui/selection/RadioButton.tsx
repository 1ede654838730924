/*
 * Draws a radio button that keeps no state of its own. A tap reports the opposite value, so
 * tapping a selected button reports false; a group that must keep a choice has to handle that.
 */
import { Touchable } from '../accessibility/Touchable';
import { RadioIcon } from '../icons/radioIcons';
import { useTheme } from '../theme/ThemeProvider';

interface RadioButtonProps {
  isSelected?: boolean;
  onValueChange?: (isSelected: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
}

/**
 * Widens the touch area beyond the small icon; controls placed closer together than this have
 * overlapping areas.
 */
const hitSlop = { top: 20, bottom: 20, left: 30, right: 30 };

export function RadioButton({
  isSelected = false,
  onValueChange,
  disabled,
  accessibilityLabel,
}: RadioButtonProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected: isSelected }}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={() => onValueChange?.(!isSelected)}
    >
      <RadioIcon fill={isSelected ? colors.primary : colors.chevronColor} isSelected={isSelected} />
    </Touchable>
  );
}
