import type { StoragePermissionParams } from './backup';

interface WifiSecurityParams {
  /** Called when the user leaves the scan by going back. */
  onBackFromWifiSecurityOrSpeedCheckScreen?: () => void;
}

/** Antivirus, web shield and Wi-Fi security. */
export interface SecurityRoutes {
  /** `completedResult` is the type of the notice that no issue was found, or the encoded text of a scan result. */
  ScanDevice: { completedResult?: string } | undefined;
  IssuesScreen: { updateIssueCount?: () => void } | undefined;
  IgnoredIssuesScreen: { parentRouteName?: string } | undefined;
  AdditionalPermission: { onSuccess: () => void };
  StoragePermissionView: StoragePermissionParams | undefined;
  WebShieldScreen: undefined;
  LocationPermissionScreen: WifiSecurityParams | undefined;
  /** `SecurityScanResult` is the encoded text of what a scan in the background found. */
  WifiNetworkScanScreen: (WifiSecurityParams & { SecurityScanResult?: string }) | undefined;
  CyberAttackDetailsScreen: { securityName: string };
  TrustedNetworksScreen: { parentRouteName?: string } | undefined;
}
