/*
 * Tells the two versions of the feature apart by the key that marks each, `url` or `catalogUrl`;
 * null is neither of them.
 */
import type {
  DeviceInventoryFeature,
  DeviceInventoryFeatureV1,
  DeviceInventoryFeatureV2,
} from '@/config/features/featureTypes';

export const isDeviceInventoryFeatureV1 = (
  feature: DeviceInventoryFeature | null,
): feature is DeviceInventoryFeatureV1 => feature !== null && 'url' in feature;

export const isDeviceInventoryFeatureV2 = (
  feature: DeviceInventoryFeature | null,
): feature is DeviceInventoryFeatureV2 => feature !== null && 'catalogUrl' in feature;
