/*
 * Wraps the Wi-Fi SDK for the rest of the tool: its constants, typed subscriptions, a check for
 * the shape of results, and the network's name in a plain form.
 */
import { isAndroid } from '@/platform/operatingSystem';
import {
  addWifiSecurityListener,
  AvastWifiSecuritySdk as sdk,
  type WifiCheck,
  type WifiScanResult,
  type WifiSecurityEvents,
} from '@/platform/wifiSecurity';
import { unknownSSID } from '@/platform/wifiSecurity/constants';
import { hasFields, isListOf, isString } from '@/services/helpers/json';

export const { ManInTheMiddle, HttpInjection, SslStrip, Vulnerable } = sdk;
/**
 * Only Android takes this value from the SDK.
 */
export const WeakWifiSetting = isAndroid ? sdk.WeakWifiSetting : 'WeakWifiSetting';
export const AutoScanIssueFound = isAndroid ? sdk.AutoScanIssueFound : '';

/**
 * Binds the event's name first; the type parameter then gives the listener that event's payload
 * type.
 */
const listenerOf =
  <Name extends keyof WifiSecurityEvents>(name: Name) =>
  (listener: (payload: WifiSecurityEvents[Name]) => void) =>
    addWifiSecurityListener(name, listener);

export const addScanningListener = listenerOf('WifiSecurityScanEvent');
export const addNetworkListener = listenerOf('NetworkEvent');
export const addWifiSecurityAutoScanCompletesListener = listenerOf('AutoScanEvent');

export const isWifiScanResult = hasFields<WifiScanResult>({
  SecurityScanResult: isListOf(hasFields<WifiCheck>({ SecurityName: isString, Result: isString })),
});

/** Absent where the phone doesn't tell the network's name. */
export async function readSSID(): Promise<string | undefined> {
  const reported = await sdk.getWifiSSID();
  if (!reported || reported === unknownSSID) return undefined;
  // Android reports the name in quotes. Only the outer pair goes, so "Joe "Best" Cafe" becomes Joe
  // "Best" Cafe.
  return isAndroid ? reported.replace(/^"([\s\S]*)"$/, '$1') : reported;
}
