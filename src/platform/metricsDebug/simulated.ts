import type { DeviceAlert } from '../metricsSdk';
import { alertCodes } from '../metricsSdk/alertCodes';
import { collect, upload } from '../metricsSdk/simulated';
import { raiseAlert, raiseAlerts, refreshAlerts } from '../metricsSdk/simulatedAlerts';
import { standIn } from '../phone/standIn';
import type { MetricsDebug } from '.';

const app = { app_name: 'Streamly', app_package_name: 'com.example.streamly' };

const raises =
  (code: string, data: DeviceAlert['data'] = {}) =>
  () =>
    raiseAlert({ code, data });

export const MetricsSdkDebug: MetricsDebug = standIn('MetricsSdkDebug', {
  triggerRapidPowerAlert: raises('RAPID_POWER'),
  triggerRootedAlert: raises('ROOTED'),
  triggerBatteryHealthAlert: raises(alertCodes.BatteryHealthAlertCode, { health_state: 'overheat' }),
  triggerAppBatteryConsumptionAlert: raises(alertCodes.AppBatteryConsumptionAlertCode, {
    ...app,
    percent_drop_by_app: 23,
  }),
  triggerAppDataUsageAlert: raises(alertCodes.AppDataUsageAlertCode, {
    ...app,
    total_mobile_data_usage: 1.23e9,
  }),
  triggerBatteryPerformanceAlert: raises(alertCodes.BatteryPerformanceAlertCode, {
    charge_health: 'poor',
    sleeping_discharge_health: 'poor',
    awake_discharge_health: 'good',
    level_drop_health: 'poor',
    voltage_health: 'good',
  }),
  triggerLowStorageAlert: raises(alertCodes.LowStorageAlertCode, {
    storage_used: 121.4e9,
    storage_total: 128e9,
  }),
  clearAlerts: () => raiseAlerts([]),
  runHeartbeat: collect,
  runDailyHeartbeat() {
    refreshAlerts();
    collect();
    upload();
  },
});

/** `phone.metricsDebug.triggerBatteryHealthAlert()` */
export const controls = MetricsSdkDebug;
