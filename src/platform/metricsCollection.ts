import { nativeModule } from './phone/nativeModule';
import { standIn } from './phone/standIn';

/** Ends what the device-metrics SDK does in the background of an Android phone. */
export interface MetricsCollectionModule {
  disableBackgroundMonitoring(): Promise<void>;
  disableMetricsCollection(): Promise<void>;
}

const nothingRuns = () => undefined;

export const MetricsCollection: MetricsCollectionModule =
  nativeModule<MetricsCollectionModule>('QuenbySdk') ??
  standIn('QuenbySdk', { disableBackgroundMonitoring: nothingRuns, disableMetricsCollection: nothingRuns });
