/**
 * Pairs the SDK's constant names with the codes that alerts carry, shared by the SDK's fallback
 * and the simulated triggers.
 */
export const alertCodes = {
  UsageAccessPermissionAlertCode: 'USAGE_ACCESS_PERMISSION',
  BatteryHealthAlertCode: 'BATTERY_HEALTH',
  AppBatteryConsumptionAlertCode: 'APP_BATTERY_CONSUMPTION',
  AppDataUsageAlertCode: 'APP_DATA_USAGE',
  BatteryPerformanceAlertCode: 'BATTERY_PERFORMANCE',
  LowStorageAlertCode: 'STORAGE',
};
