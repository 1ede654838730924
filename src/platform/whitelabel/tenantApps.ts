import type { WhitelabelConstants } from '.';
import { type TenantIdentity, tenantIdentities } from './tenantIdentities';

/** The names that a tenant's app carries. A key without a tenant is handed on; the app's configuration reports it. */
export function appOfTenant(tenant: string): WhitelabelConstants {
  const identities: Partial<Record<string, TenantIdentity>> = tenantIdentities;
  const longName = identities[tenant]?.whiteLabelName ?? tenant;
  return { whitelabel: tenant, longName, companionAppName: `${longName} Cloud` };
}
