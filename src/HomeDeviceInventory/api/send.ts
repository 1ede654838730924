import type { GraphQLFormattedError } from 'graphql';
import { getOrRefreshAccessToken, refreshAccessToken } from '@/services/account/getOrRefreshAccessToken';
import { isUnauthorized } from '@/services/client/links/errorLink';
import { withoutGaps } from '@/services/helpers/withoutGaps';

export interface Answer {
  status: number;
  /** Undefined where the body is no JSON. */
  body: unknown;
}

/** Long enough for the largest receipt on a slow connection. Without a limit, a screen would wait for ever. */
const patience = 120_000;

export async function send(address: string, request: RequestInit): Promise<Answer> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), patience);
  try {
    const response = await fetch(address, { ...request, signal: controller.signal });
    return { status: response.status, body: withoutGaps(await response.json().catch(() => undefined)) };
  } finally {
    clearTimeout(timer);
  }
}

const isRefused = ({ status, body }: Answer) =>
  status === 401 || (body as { errors?: GraphQLFormattedError[] } | null)?.errors?.some(isUnauthorized);

/** In the user's name. Only the server knows whether a token is still good: the phone's clock may be wrong. */
export async function sendAsUser(
  address: string,
  { headers, ...request }: RequestInit & { headers?: Record<string, string> },
): Promise<Answer> {
  const sendWith = (token: string) =>
    send(address, { ...request, headers: { ...headers, authorization: `Bearer ${token}` } });
  const answer = await sendWith(await getOrRefreshAccessToken());
  return isRefused(answer) ? sendWith(await refreshAccessToken()) : answer;
}

/** The body of a successful answer. */
export function fetchData({ status, body }: Answer): unknown {
  if (status < 200 || status > 299) throw new Error(`The server answered ${status}`);
  if (body === undefined) throw new Error('The answer could not be read');
  return body;
}
