import { isIOSSDKServerEnabled } from '@/config/buildSwitches';
import { QuenbyDiagnostics } from '@/platform/deviceAdmin';
import { isDeviceAdminAvailable } from '@/platform/deviceAdmin/available';
import { QuenbySdk } from '@/platform/metricsSdk';
import { isAndroid } from '@/platform/operatingSystem';
import { getRegistrationResponse, metricsAddressOf } from './registrationResponse';

const secondsOfADay = 86_400;

async function updateMetrics(periodSeconds = 0): Promise<void> {
  if (!isAndroid) return;
  // With a server of its own the SDK also keeps its own times.
  if (isIOSSDKServerEnabled) return QuenbySdk.collectAndUploadMetrics();
  const registration = isDeviceAdminAvailable() && (await getRegistrationResponse());
  if (!registration) return;
  const data = { request_path: metricsAddressOf(registration.id), request_api_key: registration.api_key };
  await (periodSeconds > 0
    ? QuenbyDiagnostics.scheduleConnectedTask('DeviceUpdateTask-Scheduled', periodSeconds, data)
    : QuenbyDiagnostics.triggerConnectedTask('DeviceUpdateTask-Now', data));
}

export const scheduleUpdateMetricsDaily = () => updateMetrics(secondsOfADay);
/** @offered The daily update is enough. */
export const triggerUpdateMetricsNow = () => updateMetrics();
