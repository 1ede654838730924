import { addNetworkStateListener, getNetworkStateAsync, type NetworkState as PhoneState } from 'expo-network';

export interface NetworkState {
  /** Absent where the phone can't tell. */
  isConnected?: boolean;
  isInternetReachable: boolean;
  type: 'wifi' | 'cellular' | 'none' | 'unknown';
}

export interface Network {
  fetch(): Promise<NetworkState>;
  /** Tells the state at once and at each change. Returns the end of the subscription. */
  addListener(listener: (state: NetworkState) => void): () => void;
}

const types: Record<string, NetworkState['type']> = { WIFI: 'wifi', CELLULAR: 'cellular', NONE: 'none' };

const stateOf = (state: PhoneState): NetworkState => ({
  isConnected: state.isConnected,
  isInternetReachable: state.isInternetReachable ?? true,
  type: types[state.type ?? ''] ?? 'unknown',
});
const fetch = async () => stateOf(await getNetworkStateAsync());

export const network: Network = {
  fetch,
  addListener(listener) {
    fetch().then(listener, () => undefined);
    const subscription = addNetworkStateListener((state) => listener(stateOf(state)));
    return () => subscription.remove();
  },
};
