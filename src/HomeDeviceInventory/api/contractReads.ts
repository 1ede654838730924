import { authorization } from '@/services/account/getOrRefreshAccessToken';
import type { InventoryCategory, InventorySummary, InventoryUserData } from '../records';
import { GetEndpointResponse } from './GetEndpointResponse';

const read = async (url: string, { deviceInventoryBaseUrl }: InventoryUserData) =>
  GetEndpointResponse({
    url,
    baseUrl: deviceInventoryBaseUrl,
    method: 'get',
    headers: await authorization(),
  });

export async function readDeviceSummary(userData: InventoryUserData): Promise<InventorySummary> {
  const summary = await read(`contracts/${encodeURIComponent(userData.contractId)}/deviceSummary`, userData);
  if (!summary) throw new Error('Error loading the summary');
  return summary as InventorySummary;
}

export async function readCategories(userData: InventoryUserData): Promise<InventoryCategory[]> {
  const categories = await read('categories', userData);
  if (!Array.isArray(categories)) throw new Error('Error loading categories');
  return categories;
}
