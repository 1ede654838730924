import { SDK_SERVER } from '@/config/environment';
import { SDKServerPersistence } from './SDKServerPersistence';

const ROOT_PATH = `${SDK_SERVER}/api`;

/** Speaks JSON with the device-metrics SDK's server. */
export class ApiClient {
  async fetch(
    path: string,
    method: string,
    headers: Record<string, string>,
    body?: string,
  ): Promise<unknown> {
    const response = await fetch(`${ROOT_PATH}/${path}`, { method, headers, body });
    const json: unknown = await response.json();
    if (response.ok) return json;
    const answer = `status=${response.status} body=${JSON.stringify(json)}`;
    if (response.status !== 401) throw new Error(`[SDK Server] Error in invoking ${path} api! ${answer}`);
    const appKey = await SDKServerPersistence.getAppKey();
    if (appKey) await SDKServerPersistence.setDeactivated(appKey);
    throw new Error(`[SDK Server] Invalid app_key. Authentication Error! ${answer}`);
  }
}
