/*
 * Sends REST requests in the user's name and returns the body of a successful answer.
 * `GetEndpointResponse` builds the address, hands the request to the module's one client and lets
 * `fetchData` throw on a failed or unreadable answer.
 */
import { DEVMODE, MIDDLEWARE_API, MOCK_ENABLED } from '@/config/environment';
import { type Answer, fetchData, sendAsUser } from './send';

export interface RestRequest {
  address: string;
  method: string;
  headers?: Record<string, string>;
  body?: string;
}

export interface RestClient {
  send(request: RestRequest): Promise<Answer>;
}

/**
 * `send` is looked up on this object at each call, which is how the mock adapter can replace it.
 */
const client: RestClient = { send: ({ address, ...request }) => sendAsUser(address, request) };

const isMockEnabled = (): boolean => __DEV__ && MOCK_ENABLED === 'Y';

// `__DEV__` itself must stand here for the bundler to leave the samples out of a release.
if (__DEV__ && isMockEnabled()) require('./mockAdapter').initializeMockAdapter(client);

const checkDevModeFlag = (url: string): string => (DEVMODE === 'Y' ? `${url}?devmode=Y` : url);

interface Endpoint {
  url: string;
  baseUrl?: string;
  method: 'get' | 'post' | 'patch';
  params?: Record<string, string>;
  headers?: Record<string, string>;
  data?: unknown;
}

export async function GetEndpointResponse({
  url,
  baseUrl = MIDDLEWARE_API,
  method,
  params,
  headers,
  data,
}: Endpoint): Promise<unknown> {
  // Exactly one slash joins the parts: `base/` and `/devices` give `base/devices`. In dev mode the
  // path already holds a `?`, so further parameters follow with `&`.
  const path = `${baseUrl.replace(/\/+$/, '')}/${checkDevModeFlag(url).replace(/^\/+/, '')}`;
  const query = new URLSearchParams(params).toString();
  const answer = await client.send({
    address: query ? `${path}${path.includes('?') ? '&' : '?'}${query}` : path,
    method: method.toUpperCase(),
    headers: data === undefined ? headers : { 'content-type': 'application/json', ...headers },
    body: JSON.stringify(data),
  });
  return fetchData(answer);
}
