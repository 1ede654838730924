import { standIn } from '../phone/standIn';
import type { MetricsCollectionModule } from '.';

const nothingRuns = () => undefined;

export const MetricsCollection: MetricsCollectionModule = standIn('QuenbySdk', {
  disableBackgroundMonitoring: nothingRuns,
  disableMetricsCollection: nothingRuns,
});
