import { DeviceEventEmitter } from 'react-native';
import { type DeviceAlert, QuenbySdk } from '@/platform/metricsSdk';

const ALERT_CHANGED_EVENT = 'onAlertChanged';

let lastSubscription: { remove(): void } | undefined;

/** Tells the user what the phone finds about itself from now on. Another call doesn't tell it twice. */
export async function registerForAlertUpdates(): Promise<void> {
  if (!(await QuenbySdk.isInitialized().catch(() => false))) return;
  lastSubscription?.remove();
  lastSubscription = DeviceEventEmitter.addListener(ALERT_CHANGED_EVENT, async (alerts?: DeviceAlert[]) => {
    if (alerts) (await import('./notifyOfAlerts')).notifyOfAlerts(alerts);
  });
  await QuenbySdk.registerForAlertChangeUpdates(ALERT_CHANGED_EVENT);
  await QuenbySdk.refreshAlerts();
}
