import { nativeModule } from './phone/nativeModule';
import { standIn } from './phone/standIn';

/** Collects what the phone tells about its health. */
export interface DeviceMetricsSdk {
  isInitialized(): Promise<boolean>;
  disableBackgroundMonitoring(): Promise<void>;
  disableMetricsCollection(): Promise<void>;
}

const neverStarted = () => undefined;

export const QuenbySdk: DeviceMetricsSdk =
  nativeModule<DeviceMetricsSdk>('QuenbySdk') ??
  standIn('QuenbySdk', {
    isInitialized: () => false,
    disableBackgroundMonitoring: neverStarted,
    disableMetricsCollection: neverStarted,
  });
