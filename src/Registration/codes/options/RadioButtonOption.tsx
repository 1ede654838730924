/*
 * Draws one choice of a radio group as a pressable card with an icon, a main text and room for a
 * second one. It keeps no state: the caller says whether the card is selected and hears of a press
 * through the callback, so it is the caller who has to unselect the other cards.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { RadioIcon } from '@/ui/icons/radioIcons';
import { Callout } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface RadioButtonOptionProps {
  isSelected: boolean;
  onPressRadioButtonOption: () => void;
  optionPrimaryBodyText: string;
  /**
   * Without it the card has a single line of text.
   */
  optionSecondaryBodyText?: string;
  cardContainerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

/** One of several cards of which one is chosen. */
export function RadioButtonOption({
  isSelected,
  onPressRadioButtonOption,
  optionPrimaryBodyText,
  optionSecondaryBodyText,
  cardContainerStyle,
  disabled = false,
}: RadioButtonOptionProps) {
  const { colors } = useTheme();
  // Disabled goes before selected, so a card that is both turns grey, and its icon loses the
  // primary colour too. As `look` comes last in the style list, its colours win over those in
  // `cardContainerStyle`.
  const look = disabled
    ? { backgroundColor: colors.disabledGrey, borderColor: colors.disabledGrey }
    : isSelected
      ? {
          backgroundColor: colors.radioButtonCardNotSelectedBackgroundColor,
          borderColor: colors.primaryMain,
        }
      : { backgroundColor: colors.white, borderColor: colors.emailCardBgColor };
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected, disabled }}
      disabled={disabled}
      onPress={onPressRadioButtonOption}
      style={[styles.card, cardContainerStyle, look]}
    >
      <RadioIcon
        fill={isSelected && !disabled ? colors.primary : colors.chevronColor}
        isSelected={isSelected}
      />
      <View style={styles.texts}>
        <Callout style={styles.line}>{optionPrimaryBodyText}</Callout>
        {optionSecondaryBodyText && <Callout style={styles.line}>{optionSecondaryBodyText}</Callout>}
      </View>
    </Touchable>
  );
}

/**
 * The border is 2 wide in each state, so selecting a card changes colours but not its size.
 * `flexShrink` lets a long text wrap beside the icon.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 2,
    borderRadius: 8,
  },
  texts: { flexShrink: 1 },
  line: { lineHeight: 28 },
});
