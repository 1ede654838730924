import { DeviceType } from '@/config/deviceKinds';
import type { LogisticsDeviceSearchResult, SelectedFacets } from '@/config/routes/tradeIn';

export type Field = keyof SelectedFacets;
export type FacetLists = LogisticsDeviceSearchResult['facets'];

export const listOf: Record<Field, keyof FacetLists> = {
  brand: 'brands',
  model: 'models',
  storageSize: 'storageSizes',
  screenSize: 'screenSizes',
  connectivity: 'connectivities',
  material: 'materials',
};

/** What tells devices of a kind apart, in the order in which it is asked. */
export const fieldsOf: Record<DeviceType, readonly Field[]> = {
  [DeviceType.Phone]: ['brand', 'model', 'storageSize'],
  [DeviceType.Tablet]: ['brand', 'model', 'storageSize', 'connectivity'],
  [DeviceType.Watch]: ['brand', 'model', 'screenSize', 'connectivity', 'material'],
};

/** Whether the number leaves nothing to ask. */
export const checkDeviceIdentity = (
  deviceType: DeviceType,
  { facets }: LogisticsDeviceSearchResult,
): boolean => fieldsOf[deviceType].every((field) => facets[listOf[field]]?.length <= 1);
