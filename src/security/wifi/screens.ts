export { CyberAttackDetailsScreen } from './details/CyberAttackDetailsScreen';
export { LocationPermissionScreen } from './location/LocationPermissionScreen';
export { WifiNetworkScanScreen } from './scan/WifiNetworkScanScreen';
export { TrustedNetworksScreen } from './trusted/TrustedNetworksScreen';
