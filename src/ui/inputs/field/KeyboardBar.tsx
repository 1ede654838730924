import { Button, InputAccessoryView, Keyboard, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { useTheme } from '../../theme/ThemeProvider';

const done = localize('BUTTON')('Done');

/** Stands above an iPhone's keyboard for the one field that names it; a second field would not get it. */
export function KeyboardBar({ id }: { id: string }) {
  const { colors } = useTheme();
  if (!isIOS) return null;
  return (
    <InputAccessoryView nativeID={id}>
      <View style={[styles.bar, { backgroundColor: colors.backgroundColor }]}>
        <Button title={done} color={colors.primary} onPress={Keyboard.dismiss} />
      </View>
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', paddingHorizontal: 10 },
});
