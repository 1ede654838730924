import { storageKeys as keys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';

/** What features store of a user or their install. Settings of the phone, and hints that were shown, aren't here. */
const ofUser: readonly string[] = [
  keys.deviceSearchHistory,
  keys.recentContentSearches,
  keys.ratedContentItems,
  keys.canInviteOthers,
  keys.dynamicBundle,
  keys.protectionReportStartDate,
  keys.protectionReportNotificationScheduled,

  keys.backupSetupComplete,
  keys.backupAuthStatus,
  keys.backupSchedule,
  keys.backupChargingOnly,
  keys.lastBackup,
  keys.settingsBeforeContactsRestore,

  keys.paperlessDate,
  keys.paperlessLevel,
  keys.isPaperless,
  keys.unsentPaperlessDate,

  keys.imei,
  keys.lastTestRun,
  keys.persistedTestResults,
  keys.diagnosticGroup,
  keys.lastUploadedSessionId,
  keys.tradeUpExpiry,
  keys.tradeInNavigator,
  keys.tradeInDeviceType,
  keys.tradeInIdentityNumber,
  keys.tradeInModelIdentifier,
  keys.tradeInDeviceInformation,
  keys.tradeInOfferNumber,
  keys.tradeInOfferValue,
  keys.tradeInDaysToReturn,
  keys.tradeInImeiSerial,
];

const isOfGroupRun = (key: string) =>
  [keys.lastTestRun, keys.persistedTestResults].some((start) => key.startsWith(`${start}-`));

/** For a registration that ends without a sign-out, which would wipe the whole store. */
export async function forgetStoredUser(): Promise<void> {
  const stored = await keyValueStore.getAllKeys();
  await keyValueStore.multiRemove(stored.filter((key) => ofUser.includes(key) || isOfGroupRun(key)));
}
