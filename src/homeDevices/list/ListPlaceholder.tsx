/*
 * Fills the place of a list with either an error view that offers a retry or a large busy
 * indicator, both centred on the theme's light background.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isAndroid } from '@/platform/operatingSystem';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { useLateColor } from '@/ui/loading/useLateColor';
import { ErrorView } from '@/ui/screen/ErrorView';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface ListPlaceholderProps {
  hasFailed: boolean;
  retry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for a list of devices that is still loading, or didn't load. */
export function ListPlaceholder({ hasFailed, retry, style }: ListPlaceholderProps) {
  const { lightBackground, primary } = useTheme().colors;
  // Only Android asks for the theme's primary colour; the other platforms hand undefined to the
  // hook.
  const color = useLateColor(isAndroid ? primary : undefined);
  return (
    <View style={[styles.area, { backgroundColor: lightBackground }, style]}>
      {hasFailed ? <ErrorView retryAction={retry} /> : <BusyIndicator size="large" color={color} />}
    </View>
  );
}

/**
 * `flexGrow` takes up whatever height is left over; the caller's style is applied last and can add
 * to this or override it.
 */
const styles = StyleSheet.create({ area: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' } });
