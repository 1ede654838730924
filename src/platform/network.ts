import { facts } from './phone/facts';
import { isSimulated } from './phone/isSimulated';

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

function current(): NetworkState {
  const type = globalThis.navigator?.onLine === false ? 'none' : facts.get().network;
  const isConnected = type !== 'none';
  return { isConnected, isInternetReachable: isConnected, type };
}

const types: Record<string, NetworkState['type']> = { WIFI: 'wifi', CELLULAR: 'cellular', NONE: 'none' };

function onPhone(): Network {
  const module = require('expo-network') as typeof import('expo-network');
  const stateOf = (state: import('expo-network').NetworkState): NetworkState => ({
    isConnected: state.isConnected ?? true,
    isInternetReachable: state.isInternetReachable ?? true,
    type: types[state.type ?? ''] ?? 'unknown',
  });
  const fetch = async () => stateOf(await module.getNetworkStateAsync());
  return {
    fetch,
    addListener(listener) {
      fetch().then(listener, () => undefined);
      const subscription = module.addNetworkStateListener((state) => listener(stateOf(state)));
      return () => subscription.remove();
    },
  };
}

const simulated: Network = {
  fetch: async () => current(),
  addListener(listener) {
    let last: NetworkState['type'] | undefined;
    const tell = () => {
      const state = current();
      if (state.type === last) return;
      last = state.type;
      listener(state);
    };
    const ends = [facts.onChange(tell)];
    for (const event of ['online', 'offline']) {
      globalThis.window?.addEventListener?.(event, tell);
      ends.push(() => globalThis.window?.removeEventListener?.(event, tell));
    }
    let isOver = false;
    queueMicrotask(() => isOver || tell());
    return () => {
      isOver = true;
      for (const end of ends) end();
    };
  },
};

export const network: Network = isSimulated ? simulated : onPhone();
