import { nativeModule } from '../native/nativeModule';
import { launchingLink } from './launchingLink';

export interface DynamicLinks {
  /** The link that the app was opened or installed with, or nothing. */
  getDynamicLink(callback: (error: unknown, link?: string | null) => void): void;
  decodeUniversalLink(url: string): Promise<string | null>;
}

export const RNDynamicLinks = nativeModule<DynamicLinks>('RNDynamicLinks') ?? launchingLink;
