/*
 * Keeps one flag under a single storage key: whether the shortcut ad has been shown. The setter
 * stores JSON text, so `true` becomes the string "true", and hands back the write's promise for
 * the caller to handle.
 */
import { storageKeys } from '@/config/storageKeys';
import { getFlag } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';

const WIFI_SECURITY_AND_SPEED_CHECK_SHORTCUT_AD_SHOWN = storageKeys.shortcutAdShown;

export const WifiSecurityAndSpeedCheckShortcutAdPersistance = {
  isWifiSecurityAndSpeedCheckShortcutAdShown: (): Promise<boolean> =>
    getFlag(WIFI_SECURITY_AND_SPEED_CHECK_SHORTCUT_AD_SHOWN),
  setWifiSecurityAndSpeedCheckShortcutAdShown: (isShown: boolean) =>
    storeValue(WIFI_SECURITY_AND_SPEED_CHECK_SHORTCUT_AD_SHOWN, JSON.stringify(isShown)),
};
