import type { WebViewMessageEvent } from '@/platform/WebView';

export interface PageMessage {
  action: string;
  args?: Record<string, unknown>;
}

/** What an embedded page tells the app. Only pages of the site that the app has opened are heard. */
export function readPageRecord(
  { nativeEvent }: WebViewMessageEvent,
  openedAddress: string,
): Record<string, unknown> | undefined {
  if (!isOfSameSite(nativeEvent.url, openedAddress)) return undefined;
  try {
    const message: unknown = JSON.parse(nativeEvent.data);
    return isRecord(message) ? message : undefined;
  } catch {
    return undefined;
  }
}

/** The same for the pages whose messages name an action. */
export function readPageMessage(event: WebViewMessageEvent, openedAddress: string): PageMessage | undefined {
  const { action, args } = readPageRecord(event, openedAddress) ?? {};
  return typeof action === 'string' ? { action, args: isRecord(args) ? args : undefined } : undefined;
}

/** Scheme, host and port are the same. */
export function isOfSameSite(address: string, other: string): boolean {
  try {
    return new URL(address).origin === new URL(other).origin;
  } catch {
    return false;
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** The only addresses that a page may have opened. */
export const isWebAddress = (value: unknown): value is string =>
  typeof value === 'string' && /^https?:\/\/[^\s/?#@:\\]/i.test(value) && isParsable(value);

function isParsable(address: string): boolean {
  try {
    return Boolean(new URL(address).hostname);
  } catch {
    return false;
  }
}
