import { jwtDecode } from 'jwt-decode';
import type { CustomerInfoCache } from '@/config/customer';
import type { RouteName } from '@/config/routes';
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

function yorvaneTokenIsExpired(customerToken: string): boolean {
  const { exp } = jwtDecode(customerToken);
  return exp !== undefined && Date.now() > exp * 1000;
}

/** The sign-up that a start goes on with. A token without an expiry would bring the user back to it for ever. */
export async function getPendingSignUp(): Promise<CustomerInfoCache | null> {
  const customerInfo = await getYorvaneCustomerInfoCache();
  if (!customerInfo || jwtDecode(customerInfo.token).exp === undefined) return null;
  return yorvaneTokenIsExpired(customerInfo.token) ? null : customerInfo;
}

interface Navigator {
  reset(state: { index: number; routes: { name: RouteName }[] }): void;
}

/** Leads back to the welcome screen when the token has expired; true tells the screen to stop. */
export function shouldResetNavigation(customerToken: string, navigator: Navigator): boolean {
  if (!yorvaneTokenIsExpired(customerToken)) return false;
  navigator.reset({ index: 0, routes: [{ name: 'WelcomeScreen' }] });
  return true;
}
