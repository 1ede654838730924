/*
 * Reads the contract's device summary and the device categories from the inventory server over
 * REST. Both go through `read`, which points the shared request function at the server in the
 * user's data.
 */
import { withDefaults } from '@/services/helpers/withDefaults';
import type { InventoryCategory, InventorySummary, InventoryUserData } from '../records';
import { GetEndpointResponse } from './GetEndpointResponse';

const read = (url: string, { deviceInventoryBaseUrl }: InventoryUserData) =>
  GetEndpointResponse({ url, baseUrl: deviceInventoryBaseUrl, method: 'get' });

export async function readDeviceSummary(userData: InventoryUserData): Promise<InventorySummary> {
  // Encoding keeps the contract id a single path segment: `A/1` becomes `A%2F1`.
  const summary = await read(`contracts/${encodeURIComponent(userData.contractId)}/deviceSummary`, userData);
  if (!summary) throw new Error('Error loading the summary');
  return summary as InventorySummary;
}

const unknown = {
  defaults: 'N',
  imageReference: '',
  hasAccidentalDamage: 'N',
  hasMechanicalDamage: 'N',
} as const;

const isNamed = (
  category: Partial<InventoryCategory>,
): category is Partial<InventoryCategory> & Pick<InventoryCategory, 'categoryId' | 'name'> =>
  !!category.categoryId && !!category.name;

export async function readCategories(userData: InventoryUserData): Promise<InventoryCategory[]> {
  const categories = await read('categories', userData);
  // An answer of JSON null gets past the request function, so it is caught here. An empty list is
  // valid.
  if (!Array.isArray(categories)) throw new Error('Error loading categories');
  // Entries without an id or name are dropped first, since the name also serves as the default for
  // `singleValue`.
  return (categories as Partial<InventoryCategory>[])
    .filter(isNamed)
    .map((category) => withDefaults(category, { ...unknown, singleValue: category.name }));
}
