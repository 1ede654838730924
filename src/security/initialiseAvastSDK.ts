import { MalwareSDK } from '@/platform/malwareSdk';
import { isAndroid } from '@/platform/operatingSystem';
import { consentsMissing } from '@/services/consent/consents';
import { getFeatures } from '@/services/features/features';

/** Starts the antivirus where it is offered and consented to, and stops it where not. */
export async function initialiseAvastSDK(): Promise<void> {
  if (!isAndroid) return;
  const { avastFeature } = await getFeatures();
  const areConsentsMissing = await consentsMissing();
  await (!avastFeature || areConsentsMissing
    ? MalwareSDK.deinit()
    : MalwareSDK.initialize(avastFeature.appKey));
}
