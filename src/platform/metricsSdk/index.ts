import { nativeModule } from '../native/nativeModule';
import { answers, doesNothing, rejects } from '../native/unavailable';
import { alertCodes } from './alertCodes';
import { nativeName } from './available';

/** Something about the phone that its user should look at. */
export interface DeviceAlert {
  code: string;
  /** Named values, such as the app that uses too much. */
  data: Record<string, string | number>;
}

export interface SdkRegistrationOptions {
  appKey: string;
  /** The codes to watch for. */
  alerts: readonly string[];
  testMode: boolean;
  enableMetricCollections: boolean;
  enableMonitoring: boolean;
  userProperties: { device_id?: string; tenant_code: string };
  privateUserProperties: { line_number: string };
}

export interface MetricsSdk {
  initializeAfterRegistration(options: SdkRegistrationOptions): Promise<void>;
  isInitialized(): Promise<boolean>;
  /** From then on the host event of this name brings the current alerts whenever they change. */
  registerForAlertChangeUpdates(eventName: string): Promise<void>;
  refreshAlerts(): Promise<void>;
  /** The icon of an installed app: a PNG as Base64 text. */
  getPackageIconPngBase64(packageName: string): Promise<string>;

  readonly UsageAccessPermissionAlertCode: string;
  readonly BatteryHealthAlertCode: string;
  readonly AppBatteryConsumptionAlertCode: string;
  readonly AppDataUsageAlertCode: string;
  readonly BatteryPerformanceAlertCode: string;
}

const refuse = rejects('Device monitoring');

/** Watches the battery, the storage and what apps use. */
export const QuenbySdk: MetricsSdk = nativeModule<MetricsSdk>(nativeName) ?? {
  ...alertCodes,
  initializeAfterRegistration: refuse,
  isInitialized: answers(false),
  registerForAlertChangeUpdates: doesNothing,
  refreshAlerts: refuse,
  getPackageIconPngBase64: refuse,
};
