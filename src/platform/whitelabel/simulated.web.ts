/*
 * Looks up the app's names for the tenant that the identity gives.
 */
import { identity } from '../phone/identity.web';
import { appOfTenant } from './tenantApps';

export const Whitelabel = appOfTenant(identity.tenant);
