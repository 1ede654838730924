import { standIn } from '../phone/standIn';
import type { BackupSdkModule } from '.';

const neverStarted = () => undefined;

export const BackupSdk: BackupSdkModule = standIn(
  'RNSynchronoss',
  {
    logout: neverStarted,
    deinitSDK: neverStarted,
    closeApp: neverStarted,
    refreshStorageAndTimestampWidget: neverStarted,
  },
  20,
);
