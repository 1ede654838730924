import type { Features } from '@/config/features/featureTypes';
import { useFeatures } from '@/services/features/features';

const getSelectedServices = (feature: Features['dynamicBundleFeature'] | undefined) =>
  feature?.selectedServices;

/** The keys of the chosen services; undefined for an install without service bundles. */
export const useSelectedServices = () => getSelectedServices(useFeatures().dynamicBundleFeature);
