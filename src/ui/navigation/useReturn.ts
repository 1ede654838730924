import { useEffect, useEffectEvent, useRef } from 'react';
import { appState } from '@/platform/appState';
import { useSubscription } from '@/services/helpers/useSubscription';
import { useIsInFront } from './useIsInFront';

/**
 * Hears when the user comes back to the caller's screen: from the phone's settings or another app, from another screen or
 * tab, or first from the one and then from the other.
 */
export function useReturn(onReturn: () => void): void {
  const isInFront = useIsInFront();
  const wasLeft = useRef(false);
  const tell = useEffectEvent(onReturn);
  useEffect(() => {
    if (isInFront && wasLeft.current) tell();
    wasLeft.current = !isInFront;
  }, [isInFront]);
  useSubscription(appState.addListener, (state) => state === 'active' && isInFront && onReturn());
}
