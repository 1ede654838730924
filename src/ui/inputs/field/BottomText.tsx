/*
 * Shows one line under a field, the error before the hint. With neither, `HelpLine` still keeps
 * the height of a line, so the layout does not jump.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../theme/ThemeProvider';
import { HelpLine } from './HelpLine';

interface BottomTextProps {
  errorMessage?: string;
  hintMessage?: string;
}

/** What is wrong with a field, else what helps to fill it in. */
export function BottomText({ errorMessage, hintMessage }: BottomTextProps) {
  const { textInputErrorColor } = useTheme().colors;
  // An empty message counts as no error.
  if (errorMessage) {
    return (
      <View accessible accessibilityRole="alert" style={styles.line}>
        <HelpLine color={textInputErrorColor}>{errorMessage}</HelpLine>
      </View>
    );
  }
  // The hint is hidden from screen readers, so a field has to tell it in some other way.
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.line}>
      <HelpLine>{hintMessage}</HelpLine>
    </View>
  );
}

const styles = StyleSheet.create({ line: { marginBottom: 8 } });
