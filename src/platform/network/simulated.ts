/*
 * Derives the network state from the phone's facts, unless the browser reports itself offline, and
 * tells listeners when the type changes.
 */
import { facts } from '../phone/facts';
import type { Network, NetworkState } from '.';

function current(): NetworkState {
  const type = globalThis.navigator?.onLine === false ? 'none' : facts.get().network;
  const isConnected = type !== 'none';
  return { isConnected, isInternetReachable: isConnected, type };
}

export const network: Network = {
  fetch: async () => current(),
  addListener(listener) {
    let last: NetworkState['type'] | undefined;
    const tell = () => {
      const state = current();
      // Other facts change too, such as the battery; without this check each of those changes
      // would repeat the same state.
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
    // The first state comes only after `addListener` has returned; `isOver` holds it back if the
    // subscription has ended by then.
    queueMicrotask(() => isOver || tell());
    return () => {
      isOver = true;
      for (const end of ends) end();
    };
  },
};

export const controls = {
  change: (type: 'wifi' | 'cellular' | 'none') => facts.change({ network: type }),
};
