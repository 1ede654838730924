import { nativeModule } from './phone/nativeModule';
import { standIn } from './phone/standIn';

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

const neverStarted = () => undefined;

export const BackupSdk: BackupSdkModule =
  nativeModule<BackupSdkModule>('RNSynchronoss') ??
  standIn(
    'RNSynchronoss',
    {
      logout: neverStarted,
      deinitSDK: neverStarted,
      closeApp: neverStarted,
      refreshStorageAndTimestampWidget: neverStarted,
    },
    20,
  );
