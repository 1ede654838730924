/*
 * Draws one option of a radio group as a touchable row. It holds no state: the parent passes
 * `isSelected` and moves the choice in `onPressOption`. Label, position and checked state sit on
 * the touchable, and the inner text is hidden from screen readers so that it isn't read twice.
 */
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { RadioIcon } from '@/ui/icons/radioIcons';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

const label = localize('LABEL');

interface RadioButtonWithLabelProps {
  isSelected: boolean;
  /**
   * Called to move the choice; the option's value isn't handed over, so the parent must bind it.
   */
  onPressOption: () => void;
  radioButtonOptionLabel: string;
  /**
   * Serves only as the native ID of the label's text, and isn't shown.
   */
  radioButtonOptionValue: string;
  /** From 0. */
  optionIndex: number;
  /**
   * Spoken together with the index: index 0 in a list of 3 is announced as "1 of 3".
   */
  optionListLength: number;
}

export function RadioButtonWithLabel({
  isSelected,
  onPressOption,
  radioButtonOptionLabel,
  radioButtonOptionValue,
  optionIndex,
  optionListLength,
}: RadioButtonWithLabelProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={label('{{radioButtonOption}}', { radioButtonOption: radioButtonOptionLabel })}
      accessibilityHint={label('{{optionIndex}} of {{numOptions}}', {
        optionIndex: optionIndex + 1,
        numOptions: optionListLength,
      })}
      aria-checked={isSelected}
      onPress={onPressOption}
      style={[
        styles.row,
        // An unseen border keeps the rows in place when the choice moves.
        {
          backgroundColor: colors.cardBackgroundColor,
          borderColor: isSelected ? colors.primary : 'transparent',
        },
      ]}
    >
      <RadioIcon isSelected={isSelected} fill={isSelected ? colors.primary : colors.chevronColor} />
      <Body
        nativeID={radioButtonOptionValue}
        accessible={false}
        importantForAccessibility="no"
        style={styles.label}
      >
        {radioButtonOptionLabel}
      </Body>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    marginTop: 16,
    padding: 16,
    borderRadius: 8,
    borderWidth: 1,
  },
  label: { flex: 1, marginLeft: 16 },
});
