/** What an alert about one app says of it. From a link all values are texts. */
interface AppUse {
  app_name?: string;
  app_package_name?: string;
}

export interface AppPowerUse extends AppUse {
  /** Of the battery, within the last half hour. */
  percent_drop_by_app?: number | string;
}

export interface AppDataUse extends AppUse {
  /** In bytes, within the last 24 hours. */
  total_mobile_data_usage?: number | string;
}

/** Device health alerts, and the developer menu. */
export interface DiagnosticsRoutes {
  AppBatteryConsumptionAlertScreen: AppPowerUse | undefined;
  AppDataUsageAlertScreen: AppDataUse | undefined;
  BatteryHealthAlertScreen: undefined;
  BatteryPerformanceAlertScreen: undefined;
  LowStorageAlertScreen: undefined;
  SetUpUsageAccessScreen: undefined;
  SetupCompleteScreen: undefined;
  DevNavigator: undefined;
}
