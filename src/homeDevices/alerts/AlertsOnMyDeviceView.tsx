import { useCallback, useEffect, useState } from 'react';
import { AlertCardTappedEvent } from '@/diagnostics/alertEvents';
import { explainAlert } from '@/diagnostics/availableAlerts';
import { type DeviceAlert, QuenbySdk } from '@/platform/metricsSdk';
import { useAnalytics } from '@/services/analytics/analytics';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { useHold } from '@/ui/loading/Together';
import { useReturn } from '@/ui/navigation/useReturn';
import { DeviceHealth } from './DeviceHealth';

const RELOAD_INTERVAL = 35_000;

interface AlertsOnMyDeviceViewProps {
  isNewContent: boolean;
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** What this phone has found about itself, whichever device the tab is about. */
export function AlertsOnMyDeviceView({ isNewContent, navigation }: AlertsOnMyDeviceViewProps) {
  const analytics = useAnalytics();
  const activeAlerts = useAlerts().flatMap((alert) => {
    const definition = explainAlert(alert);
    if (!definition) return [];
    const onPress = () => {
      analytics.trackEvent(AlertCardTappedEvent(alert));
      navigation.navigate(definition.navigationName, alert.data);
    };
    return [{ ...definition, onPress }];
  });
  return isNewContent ? <DeviceHealth activeAlerts={activeAlerts} isNewContent /> : null;
}

const none: DeviceAlert[] = [];

/** The last answer stands until the next one is there. */
function useAlerts(): DeviceAlert[] {
  const [alerts, setAlerts] = useState<DeviceAlert[]>();
  useHold(alerts === undefined);
  const load = useCallback(
    () => void QuenbySdk.getAlerts().then(setAlerts, () => setAlerts((last) => last ?? none)),
    [],
  );
  useEffect(() => {
    load();
    const timer = setInterval(load, RELOAD_INTERVAL);
    return () => clearInterval(timer);
  }, [load]);
  // The user may have done just now what an alert asked for.
  useReturn(load);
  return alerts ?? none;
}
