// One script for the home and the settings behind it.

export { LearnMoreScreen } from '../settings/LearnMoreScreen';
export { SettingsWhatToBackup } from '../settings/SettingsWhatToBackup';
export { SettingsWhenToBackup } from '../settings/schedule/SettingsWhenToBackup';
export { StorageBreakdown } from '../storage/StorageBreakdown';
export { BackupHome } from './BackupHome';
