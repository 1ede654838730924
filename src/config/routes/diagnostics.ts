import type { Nested } from './nested';

/** What an alert about one app says of it. From a link all values are texts. */
interface AppUse {
  app_name?: string;
  app_package_name?: string;
}

interface AppPowerUse extends AppUse {
  /** Of the battery, within the last half hour. */
  percent_drop_by_app?: number | string;
}

interface AppDataUse extends AppUse {
  /** In bytes, within the last 24 hours. */
  total_mobile_data_usage?: number | string;
}

/** How the battery does in each respect; "poor" is a symptom. */
export interface BatteryRatings {
  charge_health?: string;
  sleeping_discharge_health?: string;
  awake_discharge_health?: string;
  level_drop_health?: string;
  voltage_health?: string;
}

/** In bytes. */
export interface StorageUse {
  storage_used?: number | string;
  storage_total?: number | string;
  cloud_storage_used?: number | string;
  cloud_storage_total?: number | string;
}

/** Each takes the data of its alert. */
export interface AlertRoutes {
  AppBatteryConsumptionAlertScreen: AppPowerUse | undefined;
  AppDataUsageAlertScreen: AppDataUse | undefined;
  BatteryHealthAlertScreen: { health_state?: string } | undefined;
  BatteryPerformanceAlertScreen: BatteryRatings | undefined;
  LowStorageAlertScreen: StorageUse | undefined;
  SetUpUsageAccessScreen: object | undefined;
}

/** Device health alerts, and the developer screens. */
export interface DiagnosticsRoutes extends AlertRoutes {
  SetupCompleteScreen: undefined;

  DevNavigator: Nested;
  Menu: undefined;
  QBDeviceId: undefined;
  Device_Info: undefined;
  SDK_Alert_Trigger: undefined;
  SDK_Alert_Config_HIDE: undefined;
  SDK_Info_And_Status: undefined;
  IOS_Diagnostics: undefined;
  Device_Admin: undefined;
  Phone_Number_Prompt: undefined;
  QBHardwareTests_Individual: undefined;
  Android_Intents: undefined;
}
