import { DeviceEventEmitter, NativeEventEmitter } from 'react-native';
import { nativeModule } from '../native/nativeModule';
import { answers, doesNothing, rejects } from '../native/unavailable';
import { isIOS } from '../operatingSystem';
import { nativeName } from './available';
import type { Amount, BackupSdkEvents, DataType, SizeRecord, SNCRError } from './vocabulary';

export * from './vocabulary';

/** The cloud backup of the phone's data. Sizes are bytes. */
export interface BackupSdkModule {
  initSDK(): Promise<void>;
  deinitSDK(): Promise<void>;
  setSynchronossSDKEnable(isEnabled: boolean): Promise<void>;
  /** The outcome comes as an `AuthEvent`. */
  authenticate(token: string): Promise<void>;
  /** Signs the backup's user out. */
  logout(): Promise<void>;
  /** iOS. */
  completedAppRegistration(): Promise<void>;
  /** iOS. */
  completedBackUpOnboardingSetup(): Promise<void>;
  /** Ends what the SDK keeps running beside the app; every sign-out does so last. */
  closeApp(): Promise<void>;

  isDataTypeEnabledForBackup(type: DataType): Promise<boolean>;
  isDataTypeEnabledForRestore(type: DataType): Promise<boolean>;
  enableDataTypeForBackup(type: DataType, isEnabled: boolean): Promise<void>;
  enableDataTypeForRestore(type: DataType, isEnabled: boolean): Promise<void>;
  /** The next backup of contacts alone restores them; after it these categories and "Wi-Fi only" are as before. */
  cacheSettingsForContactsRestore(types: readonly DataType[]): Promise<void>;

  /** How it goes comes as `BackupEvent`s. */
  startBackup(): Promise<void>;
  stopBackup(): Promise<void>;
  /** Also while it is paused. */
  isBackupInProgress(): Promise<boolean>;
  isBackupPaused(): Promise<boolean>;
  /** Both count anew what waits; a `SizeEvent` follows. */
  fullSync(): Promise<void>;
  scan(): Promise<void>;
  getContentAvailableForBackup(): Promise<SizeRecord[] | null>;

  isBackupOnWifiOnly(): Promise<boolean>;
  enableBackupOnWifiOnly(isWifiOnly: boolean): Promise<void>;
  /** Arms the schedule that the app has stored (Android): store it first. */
  scheduleBackUp(): Promise<void>;
  scheduleWeeklyBackupReminder(): Promise<void>;
  /** Photos are backed up while the app is closed (iOS). */
  isBackgroundBackupEnabled(): Promise<boolean>;
  enabledBackgroundBackup(isEnabled: boolean): Promise<void>;

  getTotalCloudSize(): Promise<Amount>;
  getTotalUsageSize(): Promise<Amount>;
  /** On the phone. */
  getFreeSpace(): Promise<Amount>;
  /** "-1" and the empty text mean 0. */
  getUsageForDataType(type: DataType): Promise<string>;
  getPendingSize(type: DataType): Promise<string>;
  getCloudDataCount(type: DataType): Promise<Amount>;
  /** Answered by a `StorageEvent`. */
  fetchStorage(): Promise<void>;
  /** Answered by a `RecentMediaEvent`. */
  fetchRecentMedia(): Promise<void>;

  /** How it goes comes as `RestoreEvent`s. */
  startRestore(): Promise<void>;
  stopRestore(): Promise<void>;
  /** Answered by a `RestoreContentEvent` (Android). */
  startRestoreScan(): Promise<void>;
  isRestoreInProgress(): Promise<boolean>;
  isRestoreAvailable(): Promise<boolean>;
  /** Why it waits. */
  isRestorePaused(): Promise<SNCRError | false>;

  isDefaultSMSApplication(): Promise<boolean>;
  /** The messages app shows what was restored only after its storage is cleared. */
  shouldWarnGoogleMessagesAppError(): Promise<boolean>;
  /** Asks the user; answered by a `RestoreEligibilityEvent`. */
  setDefaultSMSApplication(): Promise<void>;
  restoreDefaultSMSApplication(): Promise<void>;

  /** iOS. */
  isDevice24HoursFormat(): Promise<boolean>;
  /** Texts for an iPhone's home-screen widget. */
  saveNextBackUpDate(text: string): Promise<void>;
  saveLastBackUpDate(text: string): Promise<void>;
}

export type AddBackupSdkListener = <Name extends keyof BackupSdkEvents>(
  name: Name,
  listener: (payload: BackupSdkEvents[Name]) => void,
) => { remove(): void };

const own = nativeModule<BackupSdkModule>(nativeName);
const refuse = rejects('The backup');
const no = answers(false);

export const BackupSdk: BackupSdkModule = own ?? {
  initSDK: refuse,
  deinitSDK: doesNothing,
  setSynchronossSDKEnable: doesNothing,
  authenticate: refuse,
  logout: doesNothing,
  completedAppRegistration: doesNothing,
  completedBackUpOnboardingSetup: doesNothing,
  closeApp: doesNothing,
  isDataTypeEnabledForBackup: no,
  isDataTypeEnabledForRestore: no,
  enableDataTypeForBackup: refuse,
  enableDataTypeForRestore: refuse,
  cacheSettingsForContactsRestore: refuse,
  startBackup: refuse,
  stopBackup: doesNothing,
  isBackupInProgress: no,
  isBackupPaused: no,
  fullSync: refuse,
  scan: refuse,
  getContentAvailableForBackup: answers([]),
  isBackupOnWifiOnly: no,
  enableBackupOnWifiOnly: refuse,
  scheduleBackUp: refuse,
  scheduleWeeklyBackupReminder: refuse,
  isBackgroundBackupEnabled: no,
  enabledBackgroundBackup: refuse,
  getTotalCloudSize: answers(0),
  getTotalUsageSize: answers(0),
  getFreeSpace: answers(0),
  getUsageForDataType: answers(''),
  getPendingSize: answers(''),
  getCloudDataCount: answers(0),
  fetchStorage: refuse,
  fetchRecentMedia: refuse,
  startRestore: refuse,
  stopRestore: doesNothing,
  startRestoreScan: refuse,
  isRestoreInProgress: no,
  isRestoreAvailable: no,
  isRestorePaused: answers(false as const),
  isDefaultSMSApplication: no,
  shouldWarnGoogleMessagesAppError: no,
  setDefaultSMSApplication: refuse,
  restoreDefaultSMSApplication: doesNothing,
  isDevice24HoursFormat: no,
  saveNextBackUpDate: doesNothing,
  saveLastBackUpDate: doesNothing,
};

const source: { addListener: AddBackupSdkListener } =
  own && isIOS ? (new NativeEventEmitter(own as never) as never) : (DeviceEventEmitter as never);

export const addBackupSdkListener: AddBackupSdkListener = (name, listener) =>
  source.addListener(name, listener);
