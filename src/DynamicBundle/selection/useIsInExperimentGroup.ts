/*
 * Gives true only for an explicit true; a missing feature gives false.
 */
import { useFeatures } from '@/services/features/features';

export const useIsInExperimentGroup = (): boolean => useFeatures().dynamicBundleFeature?.experiment === true;
