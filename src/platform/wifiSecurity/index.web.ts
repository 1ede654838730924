export { AvastWifiSecuritySdk, addWifiSecurityListener } from './simulated';
