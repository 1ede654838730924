import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';

/** The retail edition puts its own name into a few titles. */
export const isVistrel =
  whiteLabelConfiguration.whiteLabelKey === tenantIdentities.tolvendVistrel.whiteLabelKey;
