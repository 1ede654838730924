import { nativeName } from '../metricsSdk/available';
import { nativeModule } from '../native/nativeModule';
import { doesNothing } from '../native/unavailable';

/** Ends what the device-metrics SDK does in the background of an Android phone. */
export interface MetricsCollectionModule {
  disableBackgroundMonitoring(): Promise<void>;
  disableMetricsCollection(): Promise<void>;
}

export const MetricsCollection: MetricsCollectionModule = nativeModule<MetricsCollectionModule>(
  nativeName,
) ?? {
  disableBackgroundMonitoring: doesNothing,
  disableMetricsCollection: doesNothing,
};
