import { useMemo, useRef } from 'react';
import { AdditionalPermissions } from '@/platform/additionalPermissions';
import { BackupSdk } from '@/platform/backupSdk';
import { isAndroid } from '@/platform/operatingSystem';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { type BackupPersistence, usePersistence } from '@/services/storage/backupConfigPersistence';
import { getBackupEnabledCategories, isMediaCategory } from '../permissions/categories';
import { logFailure } from './logFailure';
import { alertInsufficiantStorageAlert, showObstacle } from './startAlerts';
import { fitsInCloud, getTotalBackupSize, validateBackupSettings } from './startChecks';

type Navigation = Pick<AppNavigation, 'navigate'>;

function onFailure(error: unknown): void {
  logFailure('Error while validateAndStartBackup ')(error);
  showObstacle('unexpected');
}

/** The user waits for a backup, so no step may fail unseen. */
const orAlert = (step: () => Promise<void>) => () => step().catch(onFailure);

const start = () => void BackupSdk.startBackup().catch(onFailure);

const hasMediaEnabled = async () => (await getBackupEnabledCategories()).some(isMediaCategory);

async function startWithMediaAccess(navigation: Navigation): Promise<void> {
  if (!isAndroid || !(await hasMediaEnabled())) return start();
  await AdditionalPermissions.accessMediaLocationPermission();
  if (!(await AdditionalPermissions.hasGranularMediaPermission())) {
    await AdditionalPermissions.getGranularMediaPermission();
  }
  if (!(await hasMediaEnabled()) || (await AdditionalPermissions.isExternalStorageManager())) return start();
  navigation.navigate('ScopedStoragePermission', { onStoragePermissionUpdate: start });
}

async function validateAndStart(navigation: Navigation, persistence: BackupPersistence): Promise<void> {
  const [hasRoom, isWifiOnly, isChargingOnly] = await Promise.all([
    // Asked afresh, since a reminder starts the backup before the screen knows any size. An iPhone can't tell the
    // cloud's room while it is offline, which the later checks say better.
    getTotalBackupSize()
      .then((bytes = 0) => fitsInCloud(bytes))
      .catch(() => true),
    BackupSdk.isBackupOnWifiOnly(),
    persistence.isBackupInChargingOnly(),
  ]);
  const onValidated = orAlert(() => startWithMediaAccess(navigation));
  const validate = orAlert(() => validateBackupSettings(isChargingOnly, isWifiOnly, onValidated));
  return hasRoom ? validate() : alertInsufficiantStorageAlert(validate);
}

/** `validateAndStartBackup` ends in a backup, or in an alert that says why there is none. A second tap joins the first. */
export function useValidatedBackup(navigation: Navigation): { validateAndStartBackup: () => Promise<void> } {
  const persistence = usePersistence();
  const underway = useRef<Promise<void>>(undefined);
  return useMemo(() => {
    const attempt = orAlert(() => validateAndStart(navigation, persistence));
    return {
      validateAndStartBackup() {
        underway.current ??= attempt().finally(() => {
          underway.current = undefined;
        });
        return underway.current;
      },
    };
  }, [navigation, persistence]);
}
