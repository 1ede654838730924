/*
 * Holds what the app knows of the backup categories: their names, whether they are measured in
 * bytes, and which of them are switched on. The name lists at the end combine the SDK's answers
 * with one of the two naming functions.
 */
import { BackupMediaCategories, type Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { BackupSdk } from '@/platform/backupSdk';

const title = localize('TITLE');

/**
 * The first name is fixed English, the second is translated. The translation happens once, when
 * the module is loaded.
 */
const known: Record<Category, [name: string, localized: string]> = {
  CONTACT: ['Contacts', title('Contacts')],
  PHOTO: ['Photos', title('Photos')],
  VIDEO: ['Videos', title('Videos')],
  CALL_LOG: ['Call History', title('Call History')],
  DOCUMENT: ['Documents', title('Documents')],
  MESSAGE: ['Messages', title('Messages')],
  MUSIC: ['Music', title('Music')],
};

/** The SDK may name a category that the app doesn't know. */
const describe = (category: Category) => known[category] ?? ['Unknown', title('Unknown')];

/** In English, for analytics. */
const categoryName = (category: Category): string => describe(category)[0];
export const categoryNameLocalized = (category: Category): string => describe(category)[1];

/** Measured in bytes; the others are counted. */
export const isCategoryOfSizeType = (category: Category): boolean =>
  category !== 'CALL_LOG' && category !== 'CONTACT' && category !== 'MESSAGE';

/**
 * Follows the configured list, which need not match the categories measured in bytes.
 */
export const isMediaCategory = (category: Category): boolean => BackupMediaCategories.includes(category);

/** In the tenant's order. */
export async function getBackupEnabledCategories(): Promise<Category[]> {
  const offered = whiteLabelConfiguration.extrasBackupCategoriesEnabled;
  // The questions run side by side, and the answers keep the order of `offered`, so an index
  // matches both. Answers of true, false, true keep the first and third category. One failed
  // question rejects the whole call.
  const answers = await Promise.all(
    offered.map((category) => BackupSdk.isDataTypeEnabledForBackup(category)),
  );
  return offered.filter((_, index) => answers[index]);
}

/**
 * Two enabled categories give 'Photos, Music'. With none the joined string is empty and becomes
 * null, so callers can tell that nothing is on.
 */
const enabledNames = (nameOf: (category: Category) => string) => async (): Promise<string | null> =>
  (await getBackupEnabledCategories()).map(nameOf).join(', ') || null;

export const getBackupEnabledCategoryNames = enabledNames(categoryName);
export const getBackupEnabledCategoriesLocalizedDescription = enabledNames(categoryNameLocalized);
