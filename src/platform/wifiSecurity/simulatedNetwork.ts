/*
 * Keeps the simulated network and turns its threats into a scan result. With ['UNSECURED_WIFI',
 * 'SslStrip'], SslStrip and WeakWifiSetting come out as Vulnerable and the other two checks as
 * NotVulnerable.
 */
import { remember } from '../phone/remember';
import { signal } from '../phone/signal';
import type { WifiScanResult } from '.';
import { constants } from './constants';

const attacks = ['ManInTheMiddle', 'HttpInjection', 'SslStrip'] as const;
/**
 * The order decides: if both are present, 'UNSECURED_WIFI' is given as the reason, since a result
 * has room for one.
 */
const weakSettings = ['UNSECURED_WIFI', 'WEAK_WIFI'] as const;
export type Threat = (typeof attacks)[number] | (typeof weakSettings)[number];

export const wifi = remember('wifiSecurity', () => ({
  ssid: 'Maple Street Home',
  threats: [] as Threat[],
  trusted: [] as string[],
  ofCarrier: [] as string[],
}));

/** Every finished scan, in front or in the background. */
export const networkScanned = signal<{ isSecure: boolean }>();

export function examineNetwork(): WifiScanResult {
  const { threats } = wifi.get();
  const resultOf = (isFound: boolean) => (isFound ? constants.Vulnerable : 'NotVulnerable');
  const weakness = weakSettings.find((setting) => threats.includes(setting));
  // Listeners hear of the scan before the caller has its result.
  networkScanned.emit({ isSecure: threats.length === 0 });
  return {
    SecurityScanResult: [
      ...attacks.map((name) => ({ SecurityName: constants[name], Result: resultOf(threats.includes(name)) })),
      { SecurityName: constants.WeakWifiSetting, Result: resultOf(!!weakness), VulnerableReason: weakness },
    ],
  };
}
