/*
 * Runs the Wi-Fi notification hook while mounted, and draws nothing.
 */
import { useWifiSecurityNotificationListener } from './wifi/useWifiSecurityNotificationListener';

export function WifiSecurityListeners(): null {
  useWifiSecurityNotificationListener();
  return null;
}
