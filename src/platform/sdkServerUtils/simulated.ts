import { randomId } from '../phone/facts';
import { standIn } from '../phone/standIn';
import type { SdkServerUtilsModule } from '.';
import { gzip } from './gzip';

export const SDKServerUtils: SdkServerUtilsModule = standIn('RNSDKServerUtils', {
  generateClientId: randomId,
  gzip,
});

export const sha256 = async (bytes: Uint8Array<ArrayBuffer>): Promise<Uint8Array<ArrayBuffer>> =>
  new Uint8Array(await crypto.subtle.digest('SHA-256', bytes));
