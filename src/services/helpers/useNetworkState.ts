import { useEffect, useState } from 'react';
import { type NetworkState, network } from '@/platform/network';

/** Absent until the phone has told it. */
export function useNetworkState(): NetworkState | undefined {
  const [state, setState] = useState<NetworkState>();
  useEffect(() => network.addListener(setState), []);
  return state;
}
