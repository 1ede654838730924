import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { localize } from '@/localization/localize';
import { useTheme } from '../theme/ThemeProvider';

/**
 * The system's own spinner, in the tenant's colour. The screen reader calls it "Loading"; it is `aria-hidden` where
 * something beside it says so.
 */
export function BusyIndicator({ 'aria-hidden': isHidden = false, ...look }: ActivityIndicatorProps) {
  const { primary } = useTheme().colors;
  return (
    <ActivityIndicator
      // Phones know only these names on a spinner.
      accessible={!isHidden}
      accessibilityElementsHidden={isHidden}
      importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
      accessibilityLabel={isHidden ? undefined : localize('LABEL')('Loading')}
      aria-hidden={isHidden}
      color={primary}
      {...look}
    />
  );
}
