import { storageKeys } from '@/config/storageKeys';
import { getFlag } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';

const key = storageKeys.WIFI_SECURITY_ONBOARDING_SHOWN;

/** The trusted networks aren't here: the SDK keeps them. */
export const WifiSecurityPersistence = {
  isWifiSecurityOnboardingShown: () => getFlag(key),
  setWifiSecurityOnboardingShown: (wasShown: boolean) => storeValue(key, JSON.stringify(wasShown)),
};
