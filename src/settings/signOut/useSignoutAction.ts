import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef } from 'react';
import { BackupSdk } from '@/platform/backupSdk';
import { analytics } from '@/services/analytics/analytics';
import { useAppDispatch } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { navigationActions } from '@/services/navigation/navigationState';
import { loadTeardown, type SdkTeardown } from '@/services/registration/ending';
import { logout, startAll } from '@/services/registration/endRegistration';
import { SignOutTappedEvent } from '../account/accountEvents';

interface SignoutCallbacks {
  onStart?: () => void;
  /** Nothing can stop the sign-out any more. What it means is tracked here: later it would count for the next user. */
  onCertain?: () => void;
  onEnd?: () => void;
  onError: (error: unknown) => void;
}

/** Signs the user out, and starts the app anew. Cover the screen from `onStart` on. */
export function useSignoutAction({ onStart, onCertain, onEnd, onError }: SignoutCallbacks) {
  const client = useApolloClient();
  const dispatch = useAppDispatch();

  // Loaded ahead, so that its first steps begin with the press.
  const teardown = useRef<SdkTeardown>(undefined);
  useEffect(() => {
    loadTeardown().then((loaded) => {
      teardown.current = loaded;
    }, ignore);
  }, []);

  return useCallback(() => {
    if (teardown.current) startAll(teardown.current.atOnce);
    else loadTeardown().then(({ atOnce }) => startAll(atOnce), ignore);
    analytics.trackEvent(SignOutTappedEvent());
    onStart?.();
    return logout(client, onCertain)
      .then(() => {
        onEnd?.();
        dispatch(navigationActions.initial({}));
      })
      .catch((error) => {
        console.error(`logout failed: ${error}`);
        onError(error);
        BackupSdk.closeApp().catch(ignore);
      });
  }, [client, dispatch, onStart, onCertain, onEnd, onError]);
}
