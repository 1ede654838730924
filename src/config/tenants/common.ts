/*
 * Presets that the tenants spread into their records, so that fields which belong together are set
 * together. A tenant spreads them after its variant and before its own fields, which lets it still
 * change a single value.
 */
import { BackupCategories, RestoreCategories, withoutMessagesAndCalls } from '../backupCategories';
import { type LegalKey, legalInfo } from '../legalVersions';
import type { LegalInfo, WhiteLabelConfiguration } from '../tenantTypes';

/**
 * Each preset of this type must set all three fields, so spreading one leaves no backup field over
 * from an earlier spread.
 */
type Backup = Pick<
  WhiteLabelConfiguration,
  'extrasBackupCategoriesEnabled' | 'extrasRestoreCategoriesEnabled' | 'extrasBackupIconImage'
>;

/**
 * The lists are empty rather than absent because the configuration requires them.
 */
export const noBackup: Backup = {
  extrasBackupCategoriesEnabled: [],
  extrasRestoreCategoriesEnabled: [],
  extrasBackupIconImage: null,
};

/**
 * Holds the common lists themselves, not copies, so they must not be changed in place.
 */
export const fullBackup: Backup = {
  extrasBackupCategoriesEnabled: BackupCategories,
  extrasRestoreCategoriesEnabled: RestoreCategories,
  extrasBackupIconImage: 'secureBackup',
};

/**
 * Both lists go through the same filter, once at load, so backup and restore leave out the same
 * kinds of content.
 */
export const backupWithoutMessagesAndCalls: Backup = {
  extrasBackupCategoriesEnabled: withoutMessagesAndCalls(BackupCategories),
  extrasRestoreCategoriesEnabled: withoutMessagesAndCalls(RestoreCategories),
  extrasBackupIconImage: 'secureBackup',
};

/**
 * `as const` keeps the two image names as literal types; without it they would widen to `string`.
 */
export const shortcutsAd = {
  shortcutsAdAndroidImage: 'shortcutsAdAndroid',
  shortcutsAdIosImage: 'shortcutsAdIos',
} as const;

/** Documents that exist in English only. */
export const englishDocuments = (legalKey: LegalKey): LegalInfo => ({
  ...legalInfo(legalKey),
  supportedLanguages: ['en'],
  fallbackLanguage: 'en',
});
