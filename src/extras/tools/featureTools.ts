/*
 * Names the tools and decides which of them an install gets. Each condition yields its tool or
 * false, and the filter drops the false ones: on iOS with all three features on, the storage
 * manager is missing from the list.
 */
import type { Features } from '@/config/features/featureTypes';
import { isAndroid } from '@/platform/operatingSystem';

/**
 * The constant and the type below share a name, so one import serves for both.
 */
export const Tool = {
  STORAGE_MANAGER: 'storage_manager',
  FIND_MY_DEVICE: 'find_my_device',
  PROTECTION_REPORT: 'protection_report',
} as const;

export type Tool = (typeof Tool)[keyof typeof Tool];

/** In the order of their cards. */
export const getFeatureTools = (
  findMyDeviceFeature: Features['findMyDeviceFeature'],
  isStorageManagerFeatureEnabled: boolean,
  hasProtectionReport: boolean,
): Tool[] =>
  [
    hasProtectionReport && Tool.PROTECTION_REPORT,
    isAndroid && isStorageManagerFeatureEnabled && Tool.STORAGE_MANAGER,
    findMyDeviceFeature !== null && Tool.FIND_MY_DEVICE,
  ].filter((tool) => tool !== false);
