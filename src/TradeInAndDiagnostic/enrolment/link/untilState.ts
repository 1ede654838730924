import type { Store } from '@reduxjs/toolkit';
import type { AppState } from '@/services/store/appState';

/** The first state that is the awaited one, however briefly; after `limit` milliseconds, the state as it is then. */
export function untilState(
  store: Store<AppState>,
  isAwaited: (state: AppState) => boolean,
  limit: number,
): Promise<AppState> {
  return new Promise((resolve) => {
    const timer = setTimeout(end, limit);
    const unsubscribe = store.subscribe(look);
    function end() {
      clearTimeout(timer);
      unsubscribe();
      resolve(store.getState());
    }
    function look() {
      if (isAwaited(store.getState())) end();
    }
    look();
  });
}
