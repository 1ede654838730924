/*
 * Draws an optional icon and a headline side by side as a press area with no fill or border of its
 * own. The theme gives the text its primary colour, or a faded one when disabled.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../accessibility/Touchable';
import { Headline } from '../text/typography';
import { useTheme } from '../theme/ThemeProvider';

interface TextButtonProps {
  text: string;
  onPress: () => void;
  /**
   * A component, not an element. It is drawn without props, so its size and colour are its own,
   * and `disabled` isn't passed to it.
   */
  Icon?: ComponentType;
  testID?: string;
  disabled?: boolean;
}

export function TextButton({ text, onPress, Icon, testID, disabled = false }: TextButtonProps) {
  const { colors } = useTheme();
  return (
    <Touchable onPress={onPress} testID={testID} disabled={disabled}>
      <View style={styles.row}>
        {Icon && <Icon />}
        <Headline style={[styles.text, { color: disabled ? colors.disabledSubmitButton : colors.primary }]}>
          {text}
        </Headline>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    margin: 8,
  },
  text: { paddingLeft: 4 },
});
