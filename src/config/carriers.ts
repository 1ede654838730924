import type { CarrierConfiguration, Carriers } from './tenantTypes';

/** The carrier under a key. Links can bring in any key; one that the tenant doesn't have stands for "default". */
export const carrierOrDefault = (carriers: Carriers, key: string | null | undefined): CarrierConfiguration =>
  (key && Object.hasOwn(carriers, key) && carriers[key]) || carriers.default;

/** The key of the first carrier that the server knows by this name, else "default". */
export const carrierKeyOfBranding = (carriers: Carriers, appBrandingKey: string): string =>
  Object.keys(carriers).find((key) => carriers[key]?.appBrandingKey === appBrandingKey) ?? 'default';
