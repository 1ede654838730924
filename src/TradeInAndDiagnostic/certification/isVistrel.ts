import { tenantIdentities } from '@/config/tenantIdentities';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';

/** The retail edition puts its own name into a few titles. */
export const isVistrel =
  whiteLabelConfiguration.whiteLabelKey === tenantIdentities.tolvendVistrel.whiteLabelKey;
