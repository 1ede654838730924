import { LoadingSpinner } from '@/ui/loading/LoadingSpinner';
import { useTheme } from '@/ui/theme/ThemeProvider';

export const BusyRing = () => (
  <LoadingSpinner rate={1000} radius={90} color={useTheme().colors.defaultTextColor} />
);
