import { storageKeys } from '@/config/storageKeys';
import { getFeatures, refreshAppInstallInfo } from '@/services/features/features';
import { getValue } from '@/services/storage/storedValues';

/** The control group isn't asked. Only an install that needs the default bundle loads the catalogue. */
export async function startDefaultBundle(): Promise<void> {
  await finishEarlierSelection();
  const feature = (await getFeatures()).dynamicBundleFeature;
  if (!feature || feature.experiment || feature.selectedServices.length > 0) return;
  await (await import('./dynamicBundling')).applyDefaultBundle();
}

async function finishEarlierSelection(): Promise<void> {
  if ((await getValue(storageKeys.unsentBackupLimit)) === null) return;
  await (await import('./selection/backupLimit')).sendBackupLimit();
  await refreshAppInstallInfo();
}
