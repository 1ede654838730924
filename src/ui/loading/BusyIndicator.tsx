import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { localize } from '@/localization/localize';
import { useTheme } from '../theme/ThemeProvider';

/** The system's own spinner, in the tenant's colour and named for the screen reader. */
export function BusyIndicator(look: ActivityIndicatorProps) {
  const { primary } = useTheme().colors;
  return <ActivityIndicator aria-label={localize('LABEL')('Loading')} color={primary} {...look} />;
}
