import { StyleSheet, View } from 'react-native';
import { BusyIndicator } from './BusyIndicator';

export function FullScreenLoadingSpinner() {
  return (
    <View style={styles.area}>
      <BusyIndicator size="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
