// One script for the whole onboarding: its screens follow each other.

export { AdditionalStoragePermissionScreen } from './AdditionalStoragePermissionScreen';
export { AndroidPermissionScreen } from './AndroidPermissionScreen';
export { BackupWelcomeScreen } from './BackupWelcomeScreen';
export { GetStarted } from './GetStarted';
export { ContactPermissionScreen, MediaPermissionScreen } from './iosPermissionScreens';
export { QuickSetup } from './QuickSetup';
export { RestoreOptionScreen } from './RestoreOptionScreen';
export { WhatToBackup } from './whatToBackup/WhatToBackup';
