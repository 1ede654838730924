import { nativeName } from '../backupSdk/available';
import { nativeModule } from '../native/nativeModule';
import { doesNothing } from '../native/unavailable';

/** The backup's widget on Android's home screen. Every start redraws it, so it loads without the rest of the SDK. */
export interface BackupWidgetModule {
  refreshStorageAndTimestampWidget(): Promise<void>;
}

export const BackupWidget: BackupWidgetModule = nativeModule<BackupWidgetModule>(nativeName) ?? {
  refreshStorageAndTimestampWidget: doesNothing,
};
