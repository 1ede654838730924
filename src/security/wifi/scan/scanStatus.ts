import type { WifiCheck } from '@/platform/wifiSecurity';

export type SecurityScanState =
  'SCANNING' | 'DEFECT' | 'NO_DEFECT' | 'MOBILE_DATA' | 'NO_NETWORK' | 'IS_TRUSTED' | 'IS_CARRIER_TRUSTED';

export interface ScanStatus {
  /** "FAILED": the phone is in a Wi-Fi network about which no scan says anything. */
  scanState: SecurityScanState | 'FAILED';
  /** Absent while the phone hasn't told it. */
  wifiSSID?: string;
  /** The checks that the network has failed. */
  issues: WifiCheck[];
}

export const firstStatus: ScanStatus = { scanState: 'SCANNING', issues: [] };
