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

/** The phone's metrics and events, as the SDK writes them down. */
export type DiagnosticsPayload = Record<string, unknown>;

export interface SdkRegistrationOptions {
  /** Only the test mode does without a key and without alerts. */
  appKey?: string;
  /** The codes to watch for. */
  alerts?: readonly string[];
  testMode: boolean;
  enableMetricCollections: boolean;
  enableMonitoring: boolean;
  userProperties: { device_id?: string; tenant_code: string };
  privateUserProperties: { line_number: string };
}

export interface MetricsSdk extends Readonly<typeof alertCodes> {
  initializeAfterRegistration(options: SdkRegistrationOptions): Promise<void>;
  isInitialized(): Promise<boolean>;
  /** Under which the SDK's server knows this phone. */
  getClientId(): Promise<string | null | undefined>;

  enableMetricsCollection(): Promise<void>;
  disableMetricsCollection(): Promise<void>;
  isMetricsCollectionEnabled(): Promise<boolean>;
  enableBackgroundMonitoring(): Promise<void>;
  disableBackgroundMonitoring(): Promise<void>;
  collectAndUploadMetrics(deviceId?: string): Promise<void>;
  /** Uploads what has been collected so far. */
  forceMetricUpload(): Promise<void>;
  getDeviceMetricsAndEvents(): Promise<DiagnosticsPayload>;

  getAlerts(): Promise<DeviceAlert[]>;
  /** From then on the host event of this name brings the current alerts whenever they change. */
  registerForAlertChangeUpdates(eventName: string): Promise<void>;
  refreshAlerts(): Promise<void>;
  enableAlert(code: string): Promise<void>;
  disableAlert(code: string): Promise<void>;
  /** The icon of an installed app: a PNG as Base64 text. */
  getPackageIconPngBase64(packageName: string): Promise<string>;
}

const refuse = rejects('Device monitoring');

/** Watches the battery, the storage and what apps use. */
export const QuenbySdk: MetricsSdk = nativeModule<MetricsSdk>(nativeName) ?? {
  ...alertCodes,
  initializeAfterRegistration: refuse,
  isInitialized: answers(false),
  getClientId: answers(null),
  enableMetricsCollection: refuse,
  disableMetricsCollection: doesNothing,
  isMetricsCollectionEnabled: answers(false),
  enableBackgroundMonitoring: refuse,
  disableBackgroundMonitoring: doesNothing,
  collectAndUploadMetrics: refuse,
  forceMetricUpload: refuse,
  getDeviceMetricsAndEvents: refuse,
  getAlerts: answers([]),
  registerForAlertChangeUpdates: doesNothing,
  refreshAlerts: refuse,
  enableAlert: refuse,
  disableAlert: doesNothing,
  getPackageIconPngBase64: refuse,
};
