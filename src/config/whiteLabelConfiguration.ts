import { configurations } from './configurations';
import { whitelabel } from './nativeTenantValues';
import { checkTenantKey } from './tenantKey';
import type { WhiteLabelConfiguration } from './tenantTypes';

/** The running tenant's record. */
export const whiteLabelConfiguration: WhiteLabelConfiguration = configurations[checkTenantKey(whitelabel)];
