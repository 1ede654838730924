/** The names of the checks, results and events, where no native module tells its own. */
export const constants = {
  ManInTheMiddle: 'ManInTheMiddle',
  HttpInjection: 'HttpInjection',
  SslStrip: 'SslStrip',
  WeakWifiSetting: 'WeakWifiSetting',
  Vulnerable: 'Vulnerable',
  AutoScanIssueFound: 'AutoScanIssueFound',
  WifiSecurityScanEvent: 'WifiSecurityScanEvent',
  NetworkEvent: 'NetworkEvent',
  AutoScanEvent: 'AutoScanEvent',
};

/** What Android gives for the network's name to an app that may not know its location. */
export const unknownSSID = '<unknown ssid>';
