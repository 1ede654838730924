import type { Features } from '@/config/features/featureTypes';
import { getFeatures, useFeatures } from '@/services/features/features';

/** The app itself keeps the list of the home's devices. */
const listsDevices = ({ homeFeature, deviceInventoryFeature }: Features) =>
  homeFeature !== null && deviceInventoryFeature?.type === 'NATIVE';

export const useHasWifiScan = (): boolean => listsDevices(useFeatures());

/**
 * The same outside screens.
 * @offered Only screens ask at present.
 */
export const hasWifiScan = async (): Promise<boolean> => listsDevices(await getFeatures());
