import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { ProgressBar } from './ProgressBar';

interface UsageBarProps {
  used: number;
  total: number;
  style?: StyleProp<ViewStyle>;
}

/** How full the cloud is; empty while its size is unknown. */
export function UsageBar({ used, total, style }: UsageBarProps) {
  const percent = total > 0 && used > 0 ? Math.min((used / total) * 100, 100) : 0;
  // The dark theme's own track is white, and would read as a full cloud.
  const track = { height: 16, backgroundColor: useTheme().colors.disabledGrey };
  return <ProgressBar percent={percent} borderRadius={15} style={[track, style]} />;
}
