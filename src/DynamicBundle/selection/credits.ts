import type { DynamicBundleService } from './bundleTypes';

/** What one selection may cost. */
export const MAX_CREDITS = 100;

export const creditsOf = (services: readonly DynamicBundleService[]): number =>
  services.reduce((sum, { credits }) => sum + credits, 0);
