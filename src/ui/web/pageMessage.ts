import type { WebViewMessageEvent } from '@/platform/WebView';

export interface PageMessage {
  action: string;
  args?: Record<string, unknown>;
}

/** What an embedded page tells the app. Only pages of the site that the app has opened are heard. */
export function readPageMessage(
  { nativeEvent }: WebViewMessageEvent,
  openedAddress: string,
): PageMessage | undefined {
  try {
    if (new URL(nativeEvent.url).origin !== new URL(openedAddress).origin) return undefined;
    const message: unknown = JSON.parse(nativeEvent.data);
    if (!isRecord(message) || typeof message.action !== 'string') return undefined;
    return { action: message.action, args: isRecord(message.args) ? message.args : undefined };
  } catch {
    return undefined;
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
