/*
 * Offers the web shield's connection states under names that hold a value on iOS only, and tells
 * whether safe browsing is on, for which just Connected counts.
 */
import { isIOS } from '@/platform/operatingSystem';
import { WebShield } from '@/platform/webShield';

const onIOS = (value: string) => (isIOS ? value : '');

/** All are empty on Android, which has no such profile. */
export const WebShieldState = {
  Connected: onIOS(WebShield.Connected),
  Connecting: onIOS(WebShield.Connecting),
  Disconnecting: onIOS(WebShield.Disconnecting),
  Disconnected: onIOS(WebShield.Disconnected),
  NoInternet: onIOS(WebShield.NoInternet),
  Invalid: onIOS(WebShield.Invalid),
  Reasserting: onIOS(WebShield.Reasserting),
};

/**
 * The system check comes first, so Android answers false without asking for a VPN status.
 */
export const isSafeBrowsingOn = async (): Promise<boolean> =>
  isIOS && (await WebShield.getVPNStatus()) === WebShieldState.Connected;
