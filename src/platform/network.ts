/*
 * Picks one source of network state when the module loads: the simulated phone or `expo-network`,
 * whose answers `stateOf` turns into a `NetworkState`.
 */
import { isSimulated } from './phone/isSimulated';
import { network as simulated } from './phone/network';

export interface NetworkState {
  isConnected: boolean;
  isInternetReachable: boolean;
  type: 'wifi' | 'cellular' | 'none' | 'unknown';
}

export interface Network {
  fetch(): Promise<NetworkState>;
  /** Tells the state at once and at each change. Returns the end of the subscription. */
  addListener(listener: (state: NetworkState) => void): () => void;
}

const types: Record<string, NetworkState['type']> = { WIFI: 'wifi', CELLULAR: 'cellular', NONE: 'none' };

function onPhone(): Network {
  // Required here rather than imported above, so that `expo-network` is loaded only when the
  // simulation isn't used.
  const module = require('expo-network') as typeof import('expo-network');
  // What the phone leaves open counts as connected and reachable; a type outside the table, such
  // as ETHERNET, becomes 'unknown'.
  const stateOf = (state: import('expo-network').NetworkState): NetworkState => ({
    isConnected: state.isConnected ?? true,
    isInternetReachable: state.isInternetReachable ?? true,
    type: types[state.type ?? ''] ?? 'unknown',
  });
  const fetch = async () => stateOf(await module.getNetworkStateAsync());
  return {
    fetch,
    addListener(listener) {
      // If the first fetch fails, the listener simply hears nothing until the next change.
      fetch().then(listener, () => undefined);
      const subscription = module.addNetworkStateListener((state) => listener(stateOf(state)));
      return () => subscription.remove();
    },
  };
}

export const network: Network = isSimulated ? simulated : onPhone();
