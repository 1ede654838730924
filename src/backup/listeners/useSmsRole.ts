import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { navigate, navigationRef } from '@/services/navigation/navigationRef';
import { restoreDefaultSMSAppIfNecessary } from '../restore/sms/smsRole';
import { addRestoreListener } from '../sdkEvents';

/** Here a restore is about to begin, or can be tried again, or the user is told already. */
const screensWithRole = ['RestoreCategorySelection', 'RestoreInProgress', 'AndroidSMSAppResetScreen'];

function look(): void {
  if (!isAndroid) return;
  restoreDefaultSMSAppIfNecessary(() => navigate('AndroidSMSAppResetScreen')).catch(ignore);
}

/** The user's own SMS app must get its role back after a restore, also after one that the app didn't live through. */
export function useSmsRole(): void {
  useEffect(look, []);
  useSubscription(appState.addListener, (state) => {
    const screen = navigationRef.current?.getCurrentRoute()?.name ?? '';
    if (state === 'active' && !screensWithRole.includes(screen)) look();
  });
  useSubscription(addRestoreListener, ({ state }) => {
    if (state === 'COMPLETE' || state === 'CANCELLED') look();
  });
}
