import { DeviceEventEmitter } from 'react-native';
import { drawAppIcon } from './phone/appIcon';
import { nativeModule } from './phone/nativeModule';
import { remember } from './phone/remember';
import { signal } from './phone/signal';
import { standIn } from './phone/standIn';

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

const sdk = remember('deviceMetrics', () => ({ isInitialized: false }));
const alertsChanged = signal<DeviceAlert[]>();
let stopUpdates: (() => void) | undefined;

/** The phone finds something. */
export const raiseAlerts = (alerts: DeviceAlert[]): void => alertsChanged.emit(alerts);

/** Watches the battery, the storage and what apps use. */
export const QuenbySdk: MetricsSdk = nativeModule<MetricsSdk>('QuenbySdk') ?? {
  UsageAccessPermissionAlertCode: 'USAGE_ACCESS_PERMISSION',
  BatteryHealthAlertCode: 'BATTERY_HEALTH',
  AppBatteryConsumptionAlertCode: 'APP_BATTERY_CONSUMPTION',
  AppDataUsageAlertCode: 'APP_DATA_USAGE',
  BatteryPerformanceAlertCode: 'BATTERY_PERFORMANCE',
  ...standIn(
    'QuenbySdk',
    {
      initializeAfterRegistration: (_options: SdkRegistrationOptions) => sdk.change({ isInitialized: true }),
      isInitialized: () => sdk.get().isInitialized,
      registerForAlertChangeUpdates(eventName: string) {
        stopUpdates?.();
        stopUpdates = alertsChanged.listen((alerts) => DeviceEventEmitter.emit(eventName, alerts));
      },
      refreshAlerts: () => undefined,
      getPackageIconPngBase64: drawAppIcon,
    },
    30,
  ),
};
