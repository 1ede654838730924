/*
 * Builds the app's names from the tenant in the identity.
 */
import { identity } from './phone/identity.web';
import { appOfTenant } from './phone/tenantApps';

export const Whitelabel = appOfTenant(identity.tenant);
