/*
 * Gives callers one Wi-Fi security object whatever the build holds: the native module if it is
 * found, otherwise an object of the same shape made of fixed answers and refusals. Methods report
 * only whether a request was taken or what the state is; the findings of a scan come through a
 * listener. So a caller adds its listener before it calls scanNetwork, or it may miss the result.
 */
import { addModuleListener } from '../native/moduleEvents';
import { nativeModule } from '../native/nativeModule';
import { answers, doesNothing, rejects } from '../native/unavailable';
import { nativeName } from './available';
import { constants, unknownSSID } from './constants';

/** Why a check has failed, by name. */
type SecurityVulnerableReason =
  | 'UNSECURED_WIFI'
  | 'WEAK_WIFI'
  | 'SSL_STRIP'
  | 'DATA_TAMPERING'
  | 'SUSPICIOUS'
  | 'TAMPERED_WITH_HARMLESS'
  | 'TAMPERED_WITH_MALICIOUS'
  | 'EXTRACTION_FAILED'
  | 'PARSING_FAILED'
  | 'SERIAL_NUM_MISMATCHED'
  | 'HANDSHAKE_FAILED';

export interface WifiCheck {
  SecurityName: string;
  Result: string;
  /** The cause of a weak setting. */
  VulnerableReason?: SecurityVulnerableReason;
}

/**
 * One scan gives a list with one entry for each check, so a reader looks an entry up by its
 * SecurityName.
 */
export interface WifiScanResult {
  SecurityScanResult: WifiCheck[];
}

export interface WifiSecurityEvents {
  WifiSecurityScanEvent: WifiScanResult;
  /**
   * The payload has no agreed shape: a listener takes the event as a sign to ask for the state
   * again.
   */
  NetworkEvent: unknown;
  /** Android: a tapped notice of a scan in the background. */
  AutoScanEvent: { NotificationType: string; NotificationResult?: WifiScanResult };
}

/** Checks the Wi-Fi network that the phone is in. The start and the trusted lists are Android's alone. */
export interface WifiSecurityModule extends Readonly<typeof constants> {
  initialize(apiKey: string): Promise<void>;
  saveCarrierWhitelistedSSID(ssids: string[]): Promise<void>;
  registerNetworkCallback(): Promise<void>;
  unRegisterNetworkCallback(): Promise<void>;
  isNetworkConnected(): Promise<boolean>;
  isWifiConnected(): Promise<boolean>;
  /** Android puts it in double quotes. */
  getWifiSSID(): Promise<string>;
  isWhitelistedNetwork(): Promise<boolean>;
  isCarrierWhitelistedNetwork(): Promise<boolean>;
  /** The result comes as an event. */
  scanNetwork(): Promise<void>;
  saveWhitelistedSSID(ssid: string): Promise<void>;
  deleteWhitelistedSSID(ssid: string): Promise<void>;
  getWhitelistedSSIDs(): Promise<string[]>;
  requestBackgroundLocationPermission(): Promise<void>;
}

/**
 * Name ties the two arguments together: with 'WifiSecurityScanEvent' the listener's payload is a
 * WifiScanResult, with 'NetworkEvent' it is unknown.
 */
export type AddWifiSecurityListener = <Name extends keyof WifiSecurityEvents>(
  name: Name,
  listener: (payload: WifiSecurityEvents[Name]) => void,
) => { remove(): void };

const refuses = rejects('Wi-Fi security');

/**
 * Without the native module, questions get the answer of a phone off Wi-Fi, and watching can be
 * switched on and off without effect. Calls that would have to change or find something use the
 * refusal.
 */
export const AvastWifiSecuritySdk: WifiSecurityModule = nativeModule<WifiSecurityModule>(nativeName) ?? {
  ...constants,
  initialize: refuses,
  saveCarrierWhitelistedSSID: refuses,
  registerNetworkCallback: doesNothing,
  unRegisterNetworkCallback: doesNothing,
  isNetworkConnected: answers(false),
  isWifiConnected: answers(false),
  getWifiSSID: answers(unknownSSID),
  isWhitelistedNetwork: answers(false),
  isCarrierWhitelistedNetwork: answers(false),
  scanNetwork: refuses,
  saveWhitelistedSSID: refuses,
  deleteWhitelistedSSID: refuses,
  getWhitelistedSSIDs: answers([]),
  requestBackgroundLocationPermission: refuses,
};

/**
 * The event's name is read from the module in use, not taken from the key, because a native module
 * may have its own value for it.
 */
export const addWifiSecurityListener: AddWifiSecurityListener = (name, listener) =>
  addModuleListener(nativeName, AvastWifiSecuritySdk[name], listener);
