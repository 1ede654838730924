import type { ComponentType } from 'react';
import type { AlertRoutes } from '@/config/routes/diagnostics';
import { localize } from '@/localization/localize';
import { type DeviceAlert, QuenbySdk } from '@/platform/metricsSdk';
import { isAndroid } from '@/platform/operatingSystem';
import { isString } from '@/services/helpers/json';
import { WarningTriangleIcon } from '@/ui/icons/WarningTriangleIcon';

export interface AlertDefinition {
  code: string;
  /** "{0}" stands for the name of the app that the alert is about. */
  title: string;
  description: string;
  /** The alert's screen. It takes the data of the alert. */
  navigationName: keyof AlertRoutes;
  /** Its name in links. The code is the SDK's own. */
  linkName: string;
  icon: ComponentType;
}

const title = localize('TITLE');
const label = localize('LABEL');
const icon = WarningTriangleIcon;

const androidAlerts: AlertDefinition[] = [
  {
    code: QuenbySdk.UsageAccessPermissionAlertCode,
    title: title('Turn on app alerts'),
    description: label('App alerts let you know if any apps are using too much data or battery power.'),
    navigationName: 'SetUpUsageAccessScreen',
    linkName: 'usage_access_permission',
    icon,
  },
  {
    code: QuenbySdk.BatteryHealthAlertCode,
    title: title('Battery reporting a problem'),
    description: label('Check the issue your battery is reporting and determine if it needs to be replaced.'),
    navigationName: 'BatteryHealthAlertScreen',
    linkName: 'battery_health',
    icon,
  },
  {
    code: QuenbySdk.AppBatteryConsumptionAlertCode,
    title: title('{0} is draining your battery'),
    description: label(
      'If you are not currently using this app, Force Stop it to get a longer battery life.',
    ),
    navigationName: 'AppBatteryConsumptionAlertScreen',
    linkName: 'app_battery_consumption',
    icon,
  },
  {
    code: QuenbySdk.AppDataUsageAlertCode,
    title: title('{0} is using a lot of data'),
    description: label(
      'If you do not have an unlimited data plan, this app may be using an excessive amount of your cellular data allowance.',
    ),
    navigationName: 'AppDataUsageAlertScreen',
    linkName: 'app_data_usage',
    icon,
  },
  {
    code: QuenbySdk.BatteryPerformanceAlertCode,
    title: title('Battery performing poorly'),
    description: label('Learn how your battery performance compares to others and how to improve it.'),
    navigationName: 'BatteryPerformanceAlertScreen',
    linkName: 'battery_performance',
    icon,
  },
];

const storageAlert: AlertDefinition = {
  code: 'STORAGE',
  title: title('Storage almost full'),
  description: label('To prevent any future interruptions, free up some space on your device.'),
  navigationName: 'LowStorageAlertScreen',
  linkName: 'storage',
  icon,
};

/** The alerts that the app can explain; an iPhone tells only about its storage. */
export const AVAILABLE_ALERTS: readonly AlertDefinition[] = isAndroid
  ? [...androidAlerts, storageAlert]
  : [storageAlert];

const aboutApps = [QuenbySdk.AppBatteryConsumptionAlertCode, QuenbySdk.AppDataUsageAlertCode];

/** The alert's definition, with the app's name in its title. Nothing for an unknown alert, or a nameless app. */
export function explainAlert({ code, data }: DeviceAlert): AlertDefinition | undefined {
  // An SDK leaves out the codes that its system doesn't have.
  const definition = code ? AVAILABLE_ALERTS.find((known) => known.code === code) : undefined;
  if (!definition || !aboutApps.includes(code)) return definition;
  const name = data?.app_name || data?.app_package_name;
  return isString(name) ? { ...definition, title: definition.title.replace('{0}', () => name) } : undefined;
}

/** The notice of an alert names its code in small letters. */
export const linkNameOf = (noticeType: unknown): string =>
  AVAILABLE_ALERTS.find(({ code }) => code?.toLowerCase() === noticeType)?.linkName ?? String(noticeType);
