import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useTheme } from '../theme/ThemeProvider';

const loading = localize('LABEL')('Loading');

export function FullScreenLoadingSpinner() {
  const { colors } = useTheme();
  return (
    <View style={styles.area}>
      <ActivityIndicator aria-label={loading} size="large" color={colors.primary} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
