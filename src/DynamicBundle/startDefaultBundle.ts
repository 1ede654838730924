import { getFeatures } from '@/services/features/features';

/** The control group isn't asked. Only an install that needs the default bundle loads the catalogue. */
export async function startDefaultBundle(): Promise<void> {
  const feature = (await getFeatures()).dynamicBundleFeature;
  if (!feature || feature.experiment || feature.selectedServices.length > 0) return;
  await (await import('./dynamicBundling')).applyDefaultBundle();
}
