import { SERVER_CORE_1_API } from '@/config/environment';
import { storePromise } from '@/services/appStore';
import type { LegacySdkInfo } from '@/services/registration/registrationState';

/** Of the older metrics service. */
const ROOT_PATH = `${SERVER_CORE_1_API}api/v5`;

export const metricsAddressOf = (deviceId: number | string) => `${ROOT_PATH}/devices/${deviceId}/metrics`;

/** `kind` names what the service shall answer with. */
export const metricsHeaders = (kind: 'Device' | 'Auth', apiKey: string) => ({
  Accept: `application/vnd.com.qz.${kind}+json`,
  Authorization: `OAuth ${apiKey}`,
  'Content-Type': 'application/json',
  'Accept-Language': 'en',
});

/** How the older metrics service knows this install. */
export interface RegistrationResponse {
  api_key: string;
  id: number;
}

export async function getSdkInfo(): Promise<LegacySdkInfo | undefined> {
  const { registration } = (await storePromise).getState();
  return registration.registered ? registration.appInstall.sdkInfo : undefined;
}

export async function getRegistrationResponse(): Promise<RegistrationResponse | null> {
  const sdkInfo = await getSdkInfo();
  return sdkInfo ? { api_key: sdkInfo.apiKey, id: Number(sdkInfo.deviceId) } : null;
}
