import type { StyleProp, ViewStyle } from 'react-native';
import { ProgressBar } from '@/ui/loading/ProgressBar';

interface UsageBarProps {
  used: number;
  total: number;
  style?: StyleProp<ViewStyle>;
}

/** How full the cloud is; empty while its size is unknown. */
export function UsageBar({ used, total, style }: UsageBarProps) {
  const percent = total > 0 && used > 0 ? Math.min((used / total) * 100, 100) : 0;
  return <ProgressBar percent={percent} borderRadius={15} style={[{ height: 16 }, style]} />;
}
