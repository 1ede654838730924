import { useEffect, useEffectEvent, useState } from 'react';
import { type NetworkState, network } from '@/platform/network';

/** Absent until the phone has told it. */
export function useNetworkState(): NetworkState | undefined {
  const [state, setState] = useState<NetworkState>();
  useEffect(() => network.addListener(setState), []);
  return state;
}

/** `onBackOnline` may ask again for what has failed meanwhile. It runs at first, too. */
export function useIsOffline(onBackOnline: () => void): boolean {
  const isOffline = useNetworkState()?.isInternetReachable === false;
  const tell = useEffectEvent(onBackOnline);
  useEffect(() => {
    if (!isOffline) tell();
  }, [isOffline]);
  return isOffline;
}
