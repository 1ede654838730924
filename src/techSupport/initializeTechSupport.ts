/*
 * Starts the live help SDK with the tenant's API key, or gives false when no techSupportFeature is
 * set.
 */
import { QuenbySupport } from '@/platform/remoteSupport';
import { getFeatures } from '@/services/features/features';

export async function initializeTechSupport(): Promise<boolean> {
  const { techSupportFeature } = await getFeatures();
  if (!techSupportFeature) return false;
  return QuenbySupport.initialize({ apiKey: techSupportFeature.quenbySupportApiKey });
}
