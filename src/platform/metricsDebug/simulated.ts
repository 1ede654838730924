/*
 * Lets a developer trigger device alerts and heartbeats on the simulated phone. Most triggers only
 * raise a fixed alert; the storage ones also change the phone's facts, so that its settings agree
 * with the alert.
 */
import type { DeviceAlert } from '../metricsSdk';
import { alertCodes } from '../metricsSdk/alertCodes';
import { collect, upload } from '../metricsSdk/simulated';
import { raiseAlert, raiseAlerts, refreshAlerts } from '../metricsSdk/simulatedAlerts';
import { facts } from '../phone/facts';
import { standIn } from '../phone/standIn';
import type { MetricsDebug } from '.';

const app = { app_name: 'Streamly', app_package_name: 'com.example.streamly' };

/** The phone's settings tell it, too. */
const full = { totalBytes: 128e9, freeBytes: 6.6e9 };

/**
 * Returns a function, so the alert is raised when the trigger is called and not while this object
 * is built.
 */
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
  // The facts change before the alert goes out, so whoever reacts to it reads matching storage.
  // Used space is 128e9 - 6.6e9 = 121.4e9 bytes.
  triggerLowStorageAlert() {
    facts.change({ storage: full });
    raiseAlert({
      code: alertCodes.LowStorageAlertCode,
      data: { storage_used: full.totalBytes - full.freeBytes, storage_total: full.totalBytes },
    });
  },
  clearAlerts() {
    // Frees space only if the amount is still the one set by the low storage trigger; any other
    // amount is left alone.
    if (facts.get().storage.freeBytes === full.freeBytes)
      facts.change({ storage: { ...full, freeBytes: 46e9 } });
    raiseAlerts([]);
  },
  runHeartbeat: collect,
  // Collecting comes before uploading, so the new snapshot exists by then.
  runDailyHeartbeat() {
    refreshAlerts();
    collect();
    upload();
  },
});

/** `phone.metricsDebug.triggerBatteryHealthAlert()` */
export const controls = MetricsSdkDebug;
