import type { DevScreen } from '@/ui/dev/devScreen';
import { Alerts } from './dev/Alerts';
import { AlertsConfiguration } from './dev/AlertsConfiguration';
import { DeviceInfo } from './dev/DeviceInfo';
import { IOSDiagnosticMetricsAndEvents } from './dev/IOSDiagnosticMetricsAndEvents';
import { QBDeviceId } from './dev/QBDeviceId';
import { SdkStatus } from './dev/SdkStatus';

/** What the developers' menu shows of the device's health, in its order. */
export const healthScreens: Record<string, DevScreen> = {
  QBDeviceId: { component: QBDeviceId, title: 'QB Device Id' },
  Device_Info: { component: DeviceInfo, title: 'Device Info' },
  SDK_Alert_Trigger: { component: Alerts, title: 'SDK Alerts' },
  SDK_Alert_Config_HIDE: { component: AlertsConfiguration, title: 'Alerts Configuration' },
  SDK_Info_And_Status: { component: SdkStatus, title: 'SDK Info & Status' },
  IOS_Diagnostics: { component: IOSDiagnosticMetricsAndEvents, title: 'iOS Diagnostic Metrics and Events' },
};
