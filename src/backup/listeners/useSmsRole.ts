import { useEffect, useRef } from 'react';
import { appState } from '@/platform/appState';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { linksReleased } from '@/services/navigation/heldLinks';
import { navigate, navigationRef } from '@/services/navigation/navigationRef';
import { isSigningOut } from '@/services/registration/ending';
import { addRestoreListener } from '../sdkEvents';

/** Here a restore is about to begin, or can be tried again, or the user is told already. */
const screensWithRole = ['RestoreCategorySelection', 'RestoreInProgress', 'AndroidSMSAppResetScreen'];
const screen = () => navigationRef.current?.getCurrentRoute()?.name ?? '';
const isAtRestore = () => screensWithRole.includes(screen());
const addScreenListener = (listener: (event: unknown) => void) => ({
  remove: navigationRef.addListener('state', listener),
});

function look(): void {
  // A sign-out ends the restore, and looks by itself.
  if (!isAndroid || isSigningOut()) return;
  const openGuide = () => linksReleased().then(() => navigate('AndroidSMSAppResetScreen'));
  import('../restore/sms/smsRole')
    .then(({ restoreDefaultSMSAppIfNecessary }) => restoreDefaultSMSAppIfNecessary(openGuide))
    .catch(ignore);
}

/** The user's own SMS app must get its role back after a restore, also after one that the app didn't live through. */
export function useSmsRole(): void {
  // On the restore's own screens a failed one can be tried again: the user is asked once back at the home.
  const hasFailed = useRef(false);
  const lookNow = () => {
    hasFailed.current = false;
    look();
  };
  useEffect(look, []);
  useSubscription(appState.addListener, (state) => {
    if (state === 'active' && !isAtRestore()) lookNow();
  });
  useSubscription(addRestoreListener, ({ state }) => {
    if (state === 'FAILED' && isAtRestore()) hasFailed.current = true;
    else if (state === 'COMPLETE' || state === 'CANCELLED' || state === 'FAILED') lookNow();
  });
  useSubscription(addScreenListener, () => {
    if (hasFailed.current && screen() === 'BackupHome') lookNow();
  });
}
