import { configurations } from './configurations';
import { whitelabel } from './nativeTenantValues';
import { checkTenantKey } from './tenantKey';

const key = checkTenantKey(whitelabel);

/** The running tenant's record. Its theme has the tenant's own key. */
export const whiteLabelConfiguration = { ...configurations[key], theme: key };
