import { MetricsSdkDebug as debug } from '@/platform/metricsDebug';
import { isAndroid } from '@/platform/operatingSystem';
import { ButtonPage, type DevAction } from '@/ui/dev/rows';
import { registerForAlertUpdates } from '../alerts/registerForAlertUpdates';

const onAndroid: DevAction[] = [
  ['Trigger Rapid Power Alert', () => debug.triggerRapidPowerAlert()],
  ['Trigger Rooted Alert', () => debug.triggerRootedAlert()],
  ['Trigger Battery Health Alert', () => debug.triggerBatteryHealthAlert()],
  ['Trigger App Battery Consumption Alert', () => debug.triggerAppBatteryConsumptionAlert()],
  ['Trigger App Data Usage Alert', () => debug.triggerAppDataUsageAlert()],
  ['Trigger Battery Performance Alert', () => debug.triggerBatteryPerformanceAlert()],
  ['Trigger Low Storage Alert', () => debug.triggerLowStorageAlert()],
  ['Clear alerts', () => debug.clearAlerts()],
];

const elsewhere: DevAction[] = [
  ['Trigger Low Storage Alert With Override'],
  ['Trigger Low Storage Alert With Real Data', registerForAlertUpdates],
];

export const Alerts = () => <ButtonPage actions={isAndroid ? onAndroid : elsewhere} />;
