import { isIOSSDKServerEnabled } from '@/config/buildSwitches';
import { QuenbySdk } from '@/platform/metricsSdk';
import { updateDeviceMetricsAndEvents } from './metrics/metricsPayload';

/** Gives support the phone's metrics of this moment, and resolves with whether they have arrived. Never rejects. */
export async function processCheckinCommand(): Promise<boolean> {
  try {
    if (!isIOSSDKServerEnabled && !(await updateDeviceMetricsAndEvents())) return false;
    await QuenbySdk.collectAndUploadMetrics();
    return true;
  } catch {
    return false;
  }
}
