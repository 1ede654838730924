/*
 * Prefers the native module for links and otherwise falls back on the link in `launch`, passing on
 * only http and https addresses.
 */
import { launch } from './phone/launch';
import { nativeModule } from './phone/nativeModule';

export interface DynamicLinks {
  /** The link that the app was opened or installed with, or nothing. */
  getDynamicLink(callback: (error: unknown, link?: string | null) => void): void;
  decodeUniversalLink(url: string): Promise<string | null>;
}

const isWebLink = (link: string | null) => link !== null && /^https?:/.test(link);

export const RNDynamicLinks: DynamicLinks = nativeModule<DynamicLinks>('RNDynamicLinks') ?? {
  // The callback runs after the caller's current code, and the link is read only then.
  getDynamicLink: (callback) =>
    queueMicrotask(() => callback(null, isWebLink(launch.link) ? launch.link : null)),
  decodeUniversalLink: async (url) => (isWebLink(url) ? url : null),
};
