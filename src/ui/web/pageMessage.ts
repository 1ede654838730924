import type { WebViewMessageEvent } from '@/platform/WebView';
import { hasFields, isRecord, isString, parseJson } from '@/services/helpers/json';

export interface PageMessage {
  action: string;
  args?: Record<string, unknown>;
}

/** What an embedded page tells the app: outside input. */
const readPageRecord = ({ nativeEvent }: WebViewMessageEvent): Record<string, unknown> | undefined =>
  parseJson(nativeEvent.data, isRecord, undefined);

/** The same where the page gets or gives a secret: only the site that the app has opened is heard. */
export const readTrustedRecord = (
  event: WebViewMessageEvent,
  openedAddress: string,
): Record<string, unknown> | undefined =>
  isOfSameSite(event.nativeEvent.url, openedAddress) ? readPageRecord(event) : undefined;

/** The same for the pages whose messages name an action. */
export function readPageMessage(event: WebViewMessageEvent): PageMessage | undefined {
  const record = readPageRecord(event);
  const args = isRecord(record?.args) ? record.args : undefined;
  return isWebViewMessage(record) ? { action: record.action, args } : undefined;
}

const isWebViewMessage = hasFields({ action: isString });

/** Scheme, host and port are the same. A page without an address is of no site. */
export function isOfSameSite(address: string, other: string): boolean {
  try {
    const { origin } = new URL(address);
    return origin !== 'null' && origin === new URL(other).origin;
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
