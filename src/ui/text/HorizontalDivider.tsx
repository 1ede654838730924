/*
 * Draws a translucent dark line across the full width of its parent, with space below it.
 */
import { StyleSheet, View } from 'react-native';

export const HorizontalDivider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: {
    width: '100%',
    height: 1,
    flexGrow: 0,
    flexShrink: 0,
    alignSelf: 'center',
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.3)',
    marginBottom: 24,
  },
});
