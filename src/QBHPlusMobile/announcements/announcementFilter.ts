/*
 * Tests an announcement against a context that the caller gathers, and reads the branding for that
 * context from the store.
 */
import type { Features } from '@/config/features/featureTypes';
import { storePromise } from '@/services/appStore';
import type { FeatureAnnouncement } from './featureAnnouncements';

export interface FilterContext {
  features: Features;
  whitelabel: string;
  branding?: string;
  currentDate: Date;
}

/** Whether the announcement is meant for this install, today. */
export const announcementFilter = (
  { excludedBrandings, includedWhitelabels, featureFilter, expirationDate }: FeatureAnnouncement,
  { features, whitelabel, branding, currentDate }: FilterContext,
): boolean =>
  !(branding && excludedBrandings.includes(branding)) &&
  includedWhitelabels.includes(whitelabel) &&
  (featureFilter?.(features) ?? true) &&
  (expirationDate === undefined || new Date(expirationDate) > currentDate);

/**
 * Waits until the store is there. An install that isn't registered has no branding, and then the
 * filter rules out nothing on that account.
 */
export async function getAppBranding(): Promise<string | undefined> {
  const { registration } = (await storePromise).getState();
  return registration.registered ? registration.appInstall?.appBrandingKey : undefined;
}
