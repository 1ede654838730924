import { whiteLabelConfiguration as tenant } from '@/config/whiteLabelConfiguration';
import { registerSeverCoreUser } from '@/services/account/serverCore';
import { signInOkta } from '@/services/account/signInOkta';
import { getCarrier, getCarrierId, setCarrierId } from '@/services/carrier';
import { persistence } from '@/services/consent/consentPersistence';
import { missingRequiredConsents } from '@/services/consent/consents';
import { registerNewAppInstall } from '@/services/registration/registerAppInstall';
import { customers, seedPassword } from '../../backend/seed';
import { servers } from './settled';

export interface User {
  /** A key of the tenant's carriers; the first partner where the user would have to choose. */
  carrier?: string;
  /** A first run that has got past the user agreement. */
  consented?: boolean;
  /** Registered as far as the tenant requires: by a phone number, or as Hana. */
  registered?: boolean;
  phoneNumber?: string;
  /** The e-mail address of a seeded account. */
  account?: string;
}

/** Takes the way of a first run through the app's own services, without its screens. */
export async function signIn({ carrier, phoneNumber, account }: User): Promise<void> {
  const keys = Object.keys(tenant.carriers);
  if (carrier && !keys.includes(carrier)) throw new Error(`"${carrier}" is none of: ${keys.join(', ')}`);
  if (!carrier && tenant.carrierSelection) await setCarrierId(keys.find((key) => key !== 'default') ?? null);
  await consent();

  const email = account ?? (tenant.requiredRegistrationLevel === 'user' ? 'hana@example.com' : undefined);
  const number = phoneNumber ?? customers.find((one) => one.email === email)?.lineNumber ?? '2025550143';
  const { authProvider } = (await getCarrier()).registration;
  if (!(await registerNewAppInstall(number, await getCarrierId()))) throw new Error(`${number} is refused.`);
  await servers.idle();
  if (!email) return;

  const result = await (authProvider === 'okta'
    ? signInOkta(email, seedPassword, number)
    : registerSeverCoreUser(email, seedPassword, 'signIn', number));
  if (!result.success) throw new Error(`${email} can't sign in: ${JSON.stringify(result)}`);
}

export async function consent(): Promise<void> {
  const timestamp = new Date().toISOString();
  const items = await missingRequiredConsents();
  await persistence.setConsent(items.map((item) => ({ item, isOn: true, timestamp })));
}
