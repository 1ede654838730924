/*
 * Gathers what the advanced section shows: remote support and the sending of diagnostics, each
 * with its state and, when enabled, its press. The section itself needs to know neither the
 * services nor the navigation.
 */
import { useMemo } from 'react';
import { analytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { useTechSupport } from '@/techSupport/useTechSupport';
import type { AdvancedSettings } from '../sections/AdvancedSection';
import { useRemoteSupport } from '../sections/useRemoteSupport';
import { RemoteSupportSettingTappedEvent, SendDiagnosticsSettingTappedEvent } from './settingsEvents';

export function useAdvancedSettings({ navigation }: { navigation: AppNavigation }): AdvancedSettings {
  // The hook is handed over uncalled; useRemoteSupport receives it as a dependency.
  const support = useRemoteSupport({ useTechSupport });
  const hasDiagnostics = useFeatures().diagnosticsFeature !== null;
  // The same object is returned until support, the feature or the navigation changes. A support
  // state other than 'enabled' passes through as it is.
  return useMemo(
    () => ({
      remoteSupportItem:
        support.state === 'enabled'
          ? {
              state: 'enabled',
              onPress() {
                // Counted before the start, so a tap shows up in the analytics even if the session
                // fails to begin.
                analytics.trackEvent(RemoteSupportSettingTappedEvent());
                support.start().catch(ignore);
              },
            }
          : support,
      sendDiagnosticsItem: hasDiagnostics
        ? {
            state: 'enabled',
            onPress() {
              analytics.trackEvent(SendDiagnosticsSettingTappedEvent());
              navigation.navigate('SendDiagnosticsScreen', { isTabBarShown: false });
            },
          }
        : { state: 'disabled' },
    }),
    [support, hasDiagnostics, navigation],
  );
}
