import { storageKeys } from '@/config/storageKeys';
import { isBoolean } from '@/services/helpers/json';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';

export const WifiSecurityAndSpeedCheckShortcutAdPersistance = {
  isWifiSecurityAndSpeedCheckShortcutAdShown: (): Promise<boolean> =>
    getJson(storageKeys.shortcutAdShown, isBoolean, false),
  setWifiSecurityAndSpeedCheckShortcutAdShown: (isShown: boolean) =>
    storeValue(storageKeys.shortcutAdShown, JSON.stringify(isShown)),
};
