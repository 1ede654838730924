import { nativeModule } from '../native/nativeModule';
import { rejects } from '../native/unavailable';

const refuse: () => Promise<void> = rejects('The debug interface of device monitoring');

const unavailable = {
  triggerRapidPowerAlert: refuse,
  triggerRootedAlert: refuse,
  triggerBatteryHealthAlert: refuse,
  triggerAppBatteryConsumptionAlert: refuse,
  triggerAppDataUsageAlert: refuse,
  triggerBatteryPerformanceAlert: refuse,
  triggerLowStorageAlert: refuse,
  clearAlerts: refuse,
  /** Takes the SDK's snapshots now. */
  runHeartbeat: refuse,
  runDailyHeartbeat: refuse,
};

export type MetricsDebug = typeof unavailable;

/** Lets a developer make the device-metrics SDK find and do things. */
export const MetricsSdkDebug: MetricsDebug = nativeModule<MetricsDebug>('MetricsSdkDebug') ?? unavailable;
