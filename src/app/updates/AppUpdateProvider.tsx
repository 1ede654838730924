import { type PropsWithChildren, useEffect } from 'react';
import { ignore } from '@/services/helpers/ignore';
import { showForceUpdateAlert } from './forcedUpdate';
import { showRecommendedUpdate } from './recommendedUpdate';
import { useAppUpdate } from './useAppUpdate';

/** Tells the user when the gateway wants a newer version of the app. */
export function AppUpdateProvider({ children }: PropsWithChildren) {
  const update = useAppUpdate();

  useEffect(() => {
    if (update?.upgradeType === 'restricted') showForceUpdateAlert(update);
    else if (update) showRecommendedUpdate(update).catch(ignore);
  }, [update]);

  return children;
}
