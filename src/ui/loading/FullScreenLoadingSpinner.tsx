/*
 * Centres a large busy indicator in the space of its parent. The colour given here replaces the
 * indicator's own, which is the same primary before it passes through `useLateColor`.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { BusyIndicator } from './BusyIndicator';
import { useLateColor } from './useLateColor';

export function FullScreenLoadingSpinner() {
  const color = useLateColor(useTheme().colors.primary);
  return (
    <View style={styles.area}>
      <BusyIndicator size="large" color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
