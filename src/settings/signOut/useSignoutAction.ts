import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { BackupSdk } from '@/platform/backupSdk';
import { RNIntercom } from '@/platform/chat';
import { isIOS } from '@/platform/operatingSystem';
import { WebShield } from '@/platform/webShield';
import { webViewData } from '@/platform/webViewData';
import { analytics } from '@/services/analytics/analytics';
import { storePromise } from '@/services/appStore';
import { navigationActions } from '@/services/navigation/navigationState';
import { SignOutTappedEvent } from '../account/accountEvents';
import { forgetAnalyticsIdentity, forgetUser } from './forgetUser';
import { logout } from './logout';
import { unlessSilent } from './unlessSilent';

interface SignoutCallbacks {
  onStart: () => void;
  onEnd: () => void;
  onError: (error: unknown) => void;
}

const ignore = () => undefined;

/** Signs the user out, and starts the app anew. It doesn't guard against a second call: cover the screen. */
export function useSignoutAction({ onStart, onEnd, onError }: SignoutCallbacks): () => void {
  const client = useApolloClient();

  return useCallback(() => {
    const signOut = async () => {
      await logout(client);
      const store = await storePromise;
      forgetUser(store);
      forgetAnalyticsIdentity(store).catch(ignore);
      RNIntercom.logout().catch(ignore);
      await unlessSilent(webViewData.clear()).catch(ignore);
      BackupSdk.closeApp().catch(ignore);
      onEnd();
      store.dispatch(navigationActions.initial({}));
    };

    if (isIOS) WebShield.removeVPNProfile().catch(ignore);
    analytics.trackEvent(SignOutTappedEvent());
    onStart();
    signOut().catch((error) => {
      console.error(`logout failed: ${error}`);
      onError(error);
      BackupSdk.closeApp().catch(ignore);
    });
  }, [client, onStart, onEnd, onError]);
}
