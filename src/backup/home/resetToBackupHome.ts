/*
 * Rebuilds the navigation stack so that going back from the backup home leads to the first screen
 * and not into the flow just left. The two shortcuts differ in their params: one names where the
 * user came from, the other carries an action.
 */
import { CommonActions } from '@react-navigation/native';
import type { Dispatch } from '@reduxjs/toolkit';
import type { BackupHomeParams } from '@/config/routes/backup';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { BackupNotificationAction } from '../settings/schedule';

type Navigation = Pick<AppNavigation, 'dispatch'>;

/** Leaves only the tab's first screen beneath the backup home. */
export function resetToBackupHomeWithProps(
  navigation: Navigation,
  params: BackupHomeParams,
  dispatch: Dispatch,
): void {
  // Goes to the Redux store; the navigator has a dispatch of its own below.
  dispatch({ type: 'RESET_NAVIGATOR_ACTION', isResetIndex: true });
  // A stack of A, B and C becomes A and BackupHome, and index 1 puts the latter in front.
  navigation.dispatch(({ routes }) =>
    CommonActions.reset({
      index: 1,
      routes: [...routes.slice(0, 1), { name: 'BackupHome', params }],
    } as never),
  );
}

export const resetToBackupHome = (navigation: Navigation, dispatch: Dispatch): void =>
  resetToBackupHomeWithProps(navigation, { from: 'fromRestore' }, dispatch);

export const resetToBackupHomeAndStartBackup = (navigation: Navigation, dispatch: Dispatch): void =>
  resetToBackupHomeWithProps(navigation, { action: BackupNotificationAction }, dispatch);
