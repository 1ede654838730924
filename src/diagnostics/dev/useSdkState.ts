import { useCallback, useEffect, useState } from 'react';
import { MetricsSdkDebug } from '@/platform/metricsDebug';
import { QuenbySdk } from '@/platform/metricsSdk';
import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';
import { type AlertDefinition, AVAILABLE_ALERTS } from '../availableAlerts';

const askIfInitialized = () => QuenbySdk.isInitialized();

/** What the device-metrics SDK says about itself. */
export function useSdkState() {
  const [isInitialized] = useAnswer(askIfInitialized, false);
  const [alerts, setAlerts] = useState<AlertDefinition[]>([]);
  const [isCollecting, setCollecting] = useState(false);
  const [clientId, setClientId] = useState('Unknown');

  const refreshAlerts = useCallback(async () => {
    if (!isInitialized) return;
    const active = await QuenbySdk.getAlerts().catch(() => []);
    setAlerts(active.flatMap(({ code }) => AVAILABLE_ALERTS.find((known) => known.code === code) ?? []));
  }, [isInitialized]);

  useEffect(() => {
    if (!isInitialized) return;
    void refreshAlerts();
    QuenbySdk.isMetricsCollectionEnabled().then(setCollecting, ignore);
    QuenbySdk.getClientId().then(
      (id) => setClientId(id ?? ''),
      () => setClientId('N/A'),
    );
  }, [isInitialized, refreshAlerts]);

  const clearAlerts = () => {
    setAlerts([]);
    return MetricsSdkDebug.clearAlerts();
  };

  return { isInitialized, isCollecting, clientId, alerts, refreshAlerts, clearAlerts };
}
