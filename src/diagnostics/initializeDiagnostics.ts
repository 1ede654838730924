import { isIOSSDKServerEnabled } from '@/config/buildSwitches';
import { QB_SDK_TEST_MODE } from '@/config/environment';
import type { Features } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { QuenbySdk } from '@/platform/metricsSdk';
import { isIOS } from '@/platform/operatingSystem';
import { getCarrier } from '@/services/carrier';
import { consentsMissing, consentsNeededForGDPR } from '@/services/consent/consents';
import { getFeatures } from '@/services/features/features';
import { attempt } from '@/services/registration/startSteps';
import { getValue } from '@/services/storage/storedValues';
import { registerForAlertUpdates } from './alerts/registerForAlertUpdates';
import { asyncStorageEventsTracker, startupDeviceDiagnosticsEvents } from './deviceDiagnosticsEvents';
import { scheduleUpdateMetricsDaily } from './metrics/updateMetrics';
import { sendClientIdToServerCore } from './sdkClientId';

/**
 * Lets the phone watch its battery, its storage and what apps use, where the server has switched that on. The
 * alerts work without a network, so nothing that needs one may keep them from starting.
 */
export async function initializeDiagnostics(deviceId?: string): Promise<void> {
  const { diagnosticsFeature } = await getFeatures();
  if (!diagnosticsFeature || (await consentsMissing())) return;
  if (isIOS) startupDeviceDiagnosticsEvents.setTracker(asyncStorageEventsTracker);
  if (deviceId || isIOSSDKServerEnabled) {
    await startSdk(diagnosticsFeature, deviceId);
    await attempt('client of the device metrics', () =>
      isIOS ? uploadFirstMetrics(deviceId) : startCollecting(),
    );
  }

  if (await consentsNeededForGDPR()) {
    await Promise.all([QuenbySdk.disableBackgroundMonitoring(), disableDiagnostics()]);
  } else {
    await attempt('update of the device metrics', scheduleUpdateMetricsDaily);
    await attempt('device alerts', registerForAlertUpdates);
  }
}

const disableDiagnostics = (): Promise<void> => QuenbySdk.disableMetricsCollection();

async function startSdk(
  feature: NonNullable<Features['diagnosticsFeature']>,
  deviceId?: string,
): Promise<void> {
  const carrier = await getCarrier().catch(() => undefined);
  await QuenbySdk.initializeAfterRegistration({
    appKey: feature.qbSdkAppKey,
    alerts: feature.alerts,
    testMode: QB_SDK_TEST_MODE,
    enableMetricCollections: true,
    enableMonitoring: true,
    userProperties: { ...(deviceId && { device_id: deviceId }), tenant_code: carrier?.alertsGroupKey ?? '' },
    privateUserProperties: { line_number: (await getValue(storageKeys.lineNumber)) ?? '' },
  });
}

async function uploadFirstMetrics(deviceId?: string): Promise<void> {
  if (!isIOSSDKServerEnabled) await QuenbySdk.collectAndUploadMetrics(deviceId);
  else if (await sendClientIdToServerCore()) await QuenbySdk.collectAndUploadMetrics();
}

/** Only once the gateway can tell whose metrics they are. */
async function startCollecting(): Promise<void> {
  if (!(await sendClientIdToServerCore())) return;
  await Promise.all([QuenbySdk.enableMetricsCollection(), QuenbySdk.enableBackgroundMonitoring()]);
}
