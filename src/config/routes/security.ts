/** Antivirus, web shield and Wi-Fi security. */
export interface SecurityRoutes {
  ScanDevice: undefined;
  IssuesScreen: undefined;
  IgnoredIssuesScreen: undefined;
  AdditionalPermission: undefined;
  StoragePermissionView: undefined;
  WebShieldScreen: undefined;
  LocationPermissionScreen: undefined;
  WifiNetworkScanScreen: undefined;
  CyberAttackDetailsScreen: undefined;
  TrustedNetworksScreen: undefined;
}
