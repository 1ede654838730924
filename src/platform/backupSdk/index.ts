import { nativeModule } from '../native/nativeModule';
import { doesNothing } from '../native/unavailable';
import { nativeName } from './available';

/** The cloud backup of the phone's data. */
export interface BackupSdkModule {
  /** Signs the backup's user out. */
  logout(): Promise<void>;
  deinitSDK(): Promise<void>;
  /** Ends what the SDK keeps running beside the app; every sign-out does so last. */
  closeApp(): Promise<void>;
  /** Draws Android's home-screen widget anew. */
  refreshStorageAndTimestampWidget(): Promise<void>;
}

export const BackupSdk: BackupSdkModule = nativeModule<BackupSdkModule>(nativeName) ?? {
  logout: doesNothing,
  deinitSDK: doesNothing,
  closeApp: doesNothing,
  refreshStorageAndTimestampWidget: doesNothing,
};
