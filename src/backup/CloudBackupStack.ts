/*
 * Lists the routes of the backup's onboarding, home and restore screens as plain data for a
 * navigation stack. Each group has one loader around a dynamic `import()`, and `lazyScreen`
 * receives that loader with the name of the export to show, so no screen is imported statically
 * here.
 */
import { createElement } from 'react';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { SettingsButton } from '@/ui/header/SettingsButton';
import { backButton } from '@/ui/navigation/backButton';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const title = localize('TITLE');
/**
 * This is a function, not a promise: the import begins only when somebody calls it. The routes of
 * the group can share it, because repeated imports of a module resolve to the same instance.
 */
const onboarding = () => import('./onboarding/screens');
const options = { title: title('Secure Backup Setup') };

/**
 * The route name is what navigation uses, and it may differ from the export's name:
 * `ScopedStoragePermission` shows `AdditionalStoragePermissionScreen`. `Permissions` is one name
 * for two screens, `MediaPermissionScreen` on iOS and `AndroidPermissionScreen` elsewhere, so
 * callers need not ask for the platform.
 */
const CloudBackupOnboardingStack: RouteGroup = [
  {
    name: 'GetStarted',
    component: lazyScreen(onboarding, 'GetStarted'),
    options: { ...options, ...backButton },
  },
  { name: 'BackupWelcomeScreen', component: lazyScreen(onboarding, 'BackupWelcomeScreen'), options },
  {
    name: 'Permissions',
    component: lazyScreen(onboarding, isIOS ? 'MediaPermissionScreen' : 'AndroidPermissionScreen'),
    options,
  },
  {
    name: 'ScopedStoragePermission',
    component: lazyScreen(onboarding, 'AdditionalStoragePermissionScreen'),
    options: { title: title('Backup Settings') },
  },
  { name: 'QuickSetup', component: lazyScreen(onboarding, 'QuickSetup'), options },
  { name: 'WhatToBackup', component: lazyScreen(onboarding, 'WhatToBackup'), options },
  { name: 'ContactPermissionScreen', component: lazyScreen(onboarding, 'ContactPermissionScreen'), options },
  { name: 'RestoreOptionScreen', component: lazyScreen(onboarding, 'RestoreOptionScreen'), options },
];

const home = () => import('./home/screens');

/**
 * `SettingsWhenToBackup` uses the same component on both platforms; only its title changes, to
 * "Back Up Reminder" on iOS.
 */
const homeRoutes: RouteGroup = [
  {
    name: 'BackupHome',
    component: lazyScreen(home, 'BackupHome'),
    options: { title: title('Secure Backup'), ...backButton },
  },
  {
    name: 'SettingsWhatToBackup',
    component: lazyScreen(home, 'SettingsWhatToBackup'),
    options: { title: title('What to Back Up') },
  },
  {
    name: 'SettingsWhenToBackup',
    component: lazyScreen(home, 'SettingsWhenToBackup'),
    options: { title: isIOS ? title('Back Up Reminder') : title('When to Back Up') },
  },
  {
    name: 'StorageBreakdown',
    component: lazyScreen(home, 'StorageBreakdown'),
    options: { title: localize('LABEL')('Storage') },
  },
  {
    name: 'LearnMoreScreen',
    component: lazyScreen(home, 'LearnMoreScreen'),
    options: { title: title('Background Photo Backup') },
  },
];

const restore = () => import('./restore/screens');
const ofRestore = { title: title('Content Restore') };

/**
 * The last route doesn't take the shared title, and adds a settings button to its header. It calls
 * `createElement` because a `.ts` file can't hold JSX.
 */
const restoreRoutes: RouteGroup = [
  {
    name: 'ContactsRestoreCategorySelection',
    component: lazyScreen(restore, 'ContactsRestoreCategorySelection'),
    options: ofRestore,
  },
  {
    name: 'RestoreCategorySelection',
    component: lazyScreen(restore, 'RestoreCategorySelection'),
    options: ofRestore,
  },
  {
    name: 'ExistingUserContactRestoreScreen',
    component: lazyScreen(restore, 'ExistingUserContactRestoreScreen'),
    options: ofRestore,
  },
  { name: 'RestoreInProgress', component: lazyScreen(restore, 'RestoreInProgress'), options: ofRestore },
  {
    name: 'ContactsRestoreScreen',
    component: lazyScreen(restore, 'ContactsRestoreScreen'),
    options: ofRestore,
  },
  { name: 'RestoreComplete', component: lazyScreen(restore, 'RestoreComplete'), options: ofRestore },
  { name: 'RestoreFailure', component: lazyScreen(restore, 'RestoreFailure'), options: ofRestore },
  {
    name: 'AndroidSMSAppResetScreen',
    component: lazyScreen(restore, 'AndroidSMSAppResetScreen'),
    options: { title: title('Restore'), headerRight: () => createElement(SettingsButton) },
  },
];

/** The cloud backup, in the stack of whichever tab it is opened from. That stack needs `UserAuthStackScreen`, too. */
export const CloudBackupStack: RouteGroup = [...CloudBackupOnboardingStack, ...homeRoutes, ...restoreRoutes];
