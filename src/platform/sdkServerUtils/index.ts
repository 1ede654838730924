import { randomUUID } from 'expo-crypto';
import { nativeModule } from '../native/nativeModule';
import { gzip } from './gzip';

/** What the client of the device-metrics server needs of the phone. */
export interface SdkServerUtilsModule {
  generateClientId(): Promise<string>;
  /** Takes the paths of two files. */
  gzip(source: string, target: string): Promise<void>;
}

export const SDKServerUtils: SdkServerUtilsModule = nativeModule<SdkServerUtilsModule>(
  'RNSDKServerUtils',
) ?? {
  generateClientId: async () => randomUUID(),
  gzip,
};
