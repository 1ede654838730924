import { nativeName } from '../backupSdk/available';
import { standIn } from '../phone/standIn';
import type { BackupWidgetModule } from './index';

/** The simulated home screen has no widgets; `phone.fail` reaches the call all the same. */
export const BackupWidget: BackupWidgetModule = standIn(nativeName, {
  refreshStorageAndTimestampWidget: () => undefined,
});
