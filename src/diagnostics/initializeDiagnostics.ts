import { QB_SDK_TEST_MODE } from '@/config/environment';
import { storageKeys } from '@/config/storageKeys';
import { QuenbySdk } from '@/platform/metricsSdk';
import { getCarrier } from '@/services/carrier';
import { consentsMissing } from '@/services/consent/consents';
import { getFeatures } from '@/services/features/features';
import { getValue } from '@/services/storage/storedValues';
import { registerForAlertUpdates } from './alerts/registerForAlertUpdates';

/** Lets the phone watch its battery, its storage and what apps use, where the server has switched that on. */
export async function initializeDiagnostics(deviceId?: string): Promise<void> {
  const { diagnosticsFeature } = await getFeatures();
  if (!diagnosticsFeature || (await consentsMissing())) return;
  const { alertsGroupKey = '' } = await getCarrier();
  await QuenbySdk.initializeAfterRegistration({
    appKey: diagnosticsFeature.qbSdkAppKey,
    alerts: diagnosticsFeature.alerts,
    testMode: QB_SDK_TEST_MODE,
    enableMetricCollections: true,
    enableMonitoring: true,
    userProperties: { ...(deviceId && { device_id: deviceId }), tenant_code: alertsGroupKey },
    privateUserProperties: { line_number: (await getValue(storageKeys.lineNumber)) ?? '' },
  });
  await registerForAlertUpdates();
}
