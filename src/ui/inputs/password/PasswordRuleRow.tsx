/*
 * Draws one rule of a password list as an icon and its text, with the icon and its colour chosen
 * by the verdict.
 */
import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { keepsSize } from '../../icons/icon';
import { useTheme } from '../../theme/ThemeProvider';
import { HelpLine } from '../field/HelpLine';

interface PasswordRuleRowProps {
  text: string;
  isMet: boolean | 'indeterminate';
}

/**
 * The verdict has three values, so each icon compares strictly: 'indeterminate' is a truthy
 * string, and a plain test of `isMet` would draw the check mark beside the circle.
 */
export function PasswordRuleRow({ text, isMet }: PasswordRuleRowProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      {isMet === 'indeterminate' && (
        <Circle size={16} style={keepsSize} color={colors.placeholderTextColor} />
      )}
      {isMet === true && (
        <CircleCheck size={16} style={keepsSize} color={colors.strongPasswordDarkThemeSupportive} />
      )}
      {isMet === false && <CircleX size={16} style={keepsSize} color={colors.textInputErrorColor} />}
      <HelpLine>{text}</HelpLine>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 14 },
});
