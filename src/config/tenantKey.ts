import { type TenantKey, tenantIdentities } from '@/platform/whitelabel/tenantIdentities';

/** The build names no tenant that the app knows. Its message is meant for the start-up screen. */
export class UnknownTenantError extends Error {
  constructor(key: string | null | undefined) {
    const problem = key ? `There is no tenant "${key}".` : 'This build names no tenant.';
    super(`${problem} It must be one of: ${Object.keys(tenantIdentities).sort().join(', ')}.`);
    this.name = 'UnknownTenantError';
  }
}

export const isTenantKey = (key: string | null | undefined): key is TenantKey =>
  key != null && Object.hasOwn(tenantIdentities, key);

/** Ends with the error above. Call it before loading anything that reads `whiteLabelConfiguration`. */
export function checkTenantKey(key: string | null | undefined): TenantKey {
  if (isTenantKey(key)) return key;
  throw new UnknownTenantError(key);
}
