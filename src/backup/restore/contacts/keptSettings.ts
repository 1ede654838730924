import type { Category } from '@/config/backupCategories';
import { storageKeys } from '@/config/storageKeys';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { BackupSdk } from '@/platform/backupSdk';
import { type Guard, hasFields, isBoolean, isListOf, isString } from '@/services/helpers/json';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import { getBackupEnabledCategories } from '../../permissions/categories';

interface Settings {
  categories: Category[];
  isWifiOnly: boolean;
}

const key = storageKeys.settingsBeforeContactsRestore;
const isSettings = hasFields({ categories: isListOf(isString), isWifiOnly: isBoolean }) as Guard<Settings>;

/** They are stored, so that they also outlast an app that is ended in the middle of the restore. */
export const getKeptSettings = () => getJson(key, isSettings, undefined);

/** Tries every switch, also after one has failed. */
async function apply({ categories, isWifiOnly }: Settings): Promise<void> {
  const switches = whiteLabelConfiguration.extrasBackupCategoriesEnabled
    .map((category) => BackupSdk.enableDataTypeForBackup(category, categories.includes(category)))
    .concat(BackupSdk.enableBackupOnWifiOnly(isWifiOnly));
  await Promise.allSettled(switches);
  await Promise.all(switches);
}

/** To the SDK a restore of contacts is a backup of them alone, on any network, after this hand-over. */
export async function disableCategoriesForContactRestore(): Promise<void> {
  const own = (await getKeptSettings()) ?? {
    categories: await getBackupEnabledCategories(),
    isWifiOnly: await BackupSdk.isBackupOnWifiOnly(),
  };
  await storeValue(key, JSON.stringify(own));
  await BackupSdk.cacheSettingsForContactsRestore(own.categories);
  await apply({ categories: ['CONTACT'], isWifiOnly: false });
}

export async function putSettingsBack(): Promise<void> {
  const own = await getKeptSettings();
  if (!own) return;
  await apply(own);
  await storeValue(key, null);
}
