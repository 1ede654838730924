/*
 * Offers the simulated phone random client ids and the real gzip code.
 */
import { randomId } from '../phone/facts';
import { standIn } from '../phone/standIn';
import type { SdkServerUtilsModule } from '.';
import { gzip } from './gzip';

export const SDKServerUtils: SdkServerUtilsModule = standIn('RNSDKServerUtils', {
  generateClientId: randomId,
  gzip,
});
