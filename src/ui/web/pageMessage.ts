import type { WebViewMessageEvent } from '@/platform/WebView';
import { hasFields, isRecord, isString, parseJson } from '@/services/helpers/json';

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
  return parseJson(nativeEvent.data, isRecord, undefined);
}

/** The same for the pages whose messages name an action. */
export function readPageMessage(event: WebViewMessageEvent, openedAddress: string): PageMessage | undefined {
  const record = readPageRecord(event, openedAddress);
  const args = isRecord(record?.args) ? record.args : undefined;
  return isWebViewMessage(record) ? { action: record.action, args } : undefined;
}

const isWebViewMessage = hasFields({ action: isString });

/** Scheme, host and port are the same. */
export function isOfSameSite(address: string, other: string): boolean {
  try {
    return new URL(address).origin === new URL(other).origin;
  } catch {
    return false;
  }
}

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
