import { AvastWifiSecuritySdk } from '@/platform/wifiSecurity';

const carrierNetworks = ['PxwsvnVdir8688'];

/** Android's start of the SDK; it may be repeated. */
export async function startWifiSecurity(apiKey: string): Promise<void> {
  await AvastWifiSecuritySdk.initialize(apiKey);
  await AvastWifiSecuritySdk.saveCarrierWhitelistedSSID(carrierNetworks);
}
