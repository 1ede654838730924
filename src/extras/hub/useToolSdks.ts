/*
 * Starts the SDKs of two tools once the benefits include them. Each effect depends on a boolean
 * and not on the list, so a new list that still has the benefit doesn't start its SDK again.
 * Failures are ignored and leave the screen as it is.
 */
import { useEffect } from 'react';
import { initialiseCloudSDK } from '@/backup/initialiseCloudSDK';
import { Benefit } from '@/config/benefits';
import { isIOS } from '@/platform/operatingSystem';
import { AvastWifiSecuritySdk } from '@/platform/wifiSecurity';
import { startWifiSecurity } from '@/security/startWifiSecurity';
import { ignore } from '@/services/helpers/ignore';
import { useAvastWifiSecurityFeature } from './featureBenefits';

/**
 * Being async, it turns even a synchronous throw into a rejection that the caller's catch
 * receives. The key is used on Android only.
 */
const startWifi = async (apiKey: string) =>
  isIOS ? AvastWifiSecuritySdk.registerNetworkCallback() : startWifiSecurity(apiKey);

/** Starts the SDKs of Wi-Fi security and backup, so that they are ready when their cards are tapped. */
export function useToolSdks(benefits: Benefit[]): void {
  const apiKey = useAvastWifiSecurityFeature()?.apiKey;
  const hasWifiSecurity = benefits.includes(Benefit.WIFI_SECURITY);
  useEffect(() => {
    if (hasWifiSecurity && apiKey !== undefined) startWifi(apiKey).catch(ignore);
  }, [hasWifiSecurity, apiKey]);

  const hasBackup = benefits.includes(Benefit.CLOUD_BACKUP);
  useEffect(() => {
    if (hasBackup) initialiseCloudSDK().catch(ignore);
  }, [hasBackup]);
}
