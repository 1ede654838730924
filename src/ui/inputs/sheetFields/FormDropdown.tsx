/*
 * Draws a field that opens a menu of options below itself and shows the label of the chosen one. A
 * press measures the field, and the measured position opens the menu; choosing stores the label,
 * reports the option and closes the menu. The choice shown is kept here and isn't read back from
 * the parent.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef, useState } from 'react';
import { type HostInstance, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Announced } from '../../accessibility/Announced';
import { Touchable } from '../../accessibility/Touchable';
import { useTheme } from '../../theme/ThemeProvider';
import { useColorsOnWhite } from '../../theme/useColorsOnWhite';
import { OptionMenu } from './OptionMenu';
import { requiredMessage, TextInputError } from './TextInputError';

interface FormDropdownProps<Option> {
  /** Shown until something has been chosen. */
  label: string;
  dropdownOptions: readonly Option[];
  labelExtractor: (option: Option) => string;
  setDropDownValue: (option: Option) => void;
  /**
   * Turns the border red and shows the fixed required message.
   */
  error?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function FormDropdown<Option>({
  label,
  dropdownOptions,
  labelExtractor,
  setDropDownValue,
  error,
  style,
}: FormDropdownProps<Option>) {
  const { redErrorColor } = useTheme().colors;
  const { defaultTextColor } = useColorsOnWhite();
  // Refers to the outer view, so the measured height includes an error message under the field and
  // the menu starts below that too.
  const field = useRef<HostInstance>(null);
  // Holds the label, not the option; while it is empty, the field shows `label`.
  const [chosen, setChosen] = useState('');
  // Doubles as the open state: undefined means closed.
  const [listTop, setListTop] = useState<number>();

  const open = () => {
    // A single option leaves the menu closed; an empty list still opens it.
    if (dropdownOptions.length === 1) return;
    // Measured at each press, since scrolling may have moved the field. A field at 300 that is 60
    // high puts the menu at 360.
    field.current?.measureInWindow((_x, y, _width, height) => setListTop(y + height));
  };
  const choose = (option: Option) => {
    setChosen(labelExtractor(option));
    setDropDownValue(option);
    setListTop(undefined);
  };
  return (
    <View ref={field}>
      <Touchable
        onPress={open}
        aria-expanded={listTop !== undefined}
        style={[styles.field, { borderColor: error ? redErrorColor : '#cccccc' }, style]}
      >
        <Text style={[styles.text, { color: defaultTextColor }]}>{chosen || label}</Text>
        <ChevronDown color={defaultTextColor} style={styles.icon} />
      </Touchable>
      <Announced as={TextInputError} accessibilityRole="alert">
        {error && requiredMessage}
      </Announced>
      <OptionMenu
        top={listTop}
        options={dropdownOptions}
        labelExtractor={labelExtractor}
        onChoose={choose}
        onClose={() => setListTop(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 7,
    padding: 8,
    borderWidth: 2,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  text: { flexShrink: 1, fontSize: 18, fontWeight: '400', lineHeight: 28 },
  icon: { marginTop: 6 },
});
