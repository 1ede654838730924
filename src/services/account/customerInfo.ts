import type { CustomerInfoCache } from '@/config/customer';
import { hasFields, isRecord, isString, parseJson } from '../helpers/json';
import { locationForSecureTokens } from '../registration/secureTokens';
import { SecureKeyValueStorage } from '../storage/secureKeyValueStorage';

const isSignUp = hasFields({ token: isString, address: isRecord });
const isCustomerInfo = (value: unknown): value is CustomerInfoCache => isSignUp(value);

const KEY = 'onboarding.yorvaneCustomerInfo';

/** Kept until the address is saved, so that a restart doesn't begin the sign-up anew. */
export const cacheYorvaneCustomerInfo = (customerInfo: CustomerInfoCache): Promise<void> =>
  SecureKeyValueStorage.setString(KEY, JSON.stringify(customerInfo), locationForSecureTokens());

export async function getYorvaneCustomerInfoCache(): Promise<CustomerInfoCache | null> {
  const stored = await SecureKeyValueStorage.getString(KEY, locationForSecureTokens());
  const customerInfo = parseJson(stored, isCustomerInfo, null);
  // A damaged record may still hold an address and a token, and nothing else would ever remove it.
  if (stored && !customerInfo) await clearYorvaneCustomerInfoCache();
  return customerInfo;
}

export const clearYorvaneCustomerInfoCache = (): Promise<void> =>
  SecureKeyValueStorage.removeObject(KEY, locationForSecureTokens());

/** The sign-up that a start goes on with. Only the gateway tells whether it has expired: the phone's clock may be wrong. */
export async function getPendingSignUp(): Promise<CustomerInfoCache | null> {
  const customerInfo = await getYorvaneCustomerInfoCache();
  if (!customerInfo) return null;
  const { isGoodCustomerToken } = await import('./customerContactInfo');
  return (await isGoodCustomerToken(customerInfo.token)) ? customerInfo : null;
}
