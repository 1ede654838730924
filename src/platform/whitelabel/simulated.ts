/*
 * Names the app after the tenant in TENANT, or after qb3.
 */
import { appOfTenant } from './tenantApps';

export const Whitelabel = appOfTenant(process.env.TENANT ?? 'qb3');
