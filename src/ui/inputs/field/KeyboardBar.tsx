import { Button, InputAccessoryView, Keyboard, StyleSheet, View } from 'react-native';
import { localize } from '../../../localization/localize';
import { isIOS } from '../../../platform/operatingSystem';
import { useTheme } from '../../theme/ThemeProvider';

/** Fields name it, and an iPhone puts the bar above its keyboard. */
export const keyboardBarId = 'doneButtonID';

const done = localize('BUTTON')('Done');

export function KeyboardBar() {
  const { colors } = useTheme();
  if (!isIOS) return null;
  return (
    <InputAccessoryView nativeID={keyboardBarId}>
      <View style={[styles.bar, { backgroundColor: colors.backgroundColor }]}>
        <Button title={done} color={colors.primary} onPress={Keyboard.dismiss} />
      </View>
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', paddingHorizontal: 10 },
});
