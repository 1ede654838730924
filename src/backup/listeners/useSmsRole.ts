import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { navigate, navigationRef } from '@/services/navigation/navigationRef';
import { isSigningOut } from '@/services/registration/ending';
import { addRestoreListener } from '../sdkEvents';

/** Here a restore is about to begin, or can be tried again, or the user is told already. */
const screensWithRole = ['RestoreCategorySelection', 'RestoreInProgress', 'AndroidSMSAppResetScreen'];
const isAtRestore = () => screensWithRole.includes(navigationRef.current?.getCurrentRoute()?.name ?? '');

function look(): void {
  // A sign-out ends the restore, and looks by itself.
  if (!isAndroid || isSigningOut()) return;
  import('../restore/sms/smsRole')
    .then(({ restoreDefaultSMSAppIfNecessary }) =>
      restoreDefaultSMSAppIfNecessary(() => navigate('AndroidSMSAppResetScreen')),
    )
    .catch(ignore);
}

/** The user's own SMS app must get its role back after a restore, also after one that the app didn't live through. */
export function useSmsRole(): void {
  useEffect(look, []);
  useSubscription(appState.addListener, (state) => {
    if (state === 'active' && !isAtRestore()) look();
  });
  useSubscription(addRestoreListener, ({ state }) => {
    if (state === 'COMPLETE' || state === 'CANCELLED' || (state === 'FAILED' && !isAtRestore())) look();
  });
}
