import type { Store } from '@reduxjs/toolkit';
import { type TypedUseSelectorHook, useDispatch, useSelector } from 'react-redux';
import type { AppState } from './store/appState';

export type AppStore = Store<AppState>;

let known: AppStore | undefined;
let resolveStore: (store: AppStore) => void;

/**
 * The one store of the process. It resolves once the stored registration has been read, so code outside
 * components can wait for it; it stays pending while the app shows that it couldn't start.
 */
export const storePromise = new Promise<AppStore>((resolve) => {
  resolveStore = resolve;
});

export function provideStore(store: AppStore): void {
  known = store;
  resolveStore(store);
}

/** False while the stored registration is still being read. */
export const isUnregistered = (): boolean => known?.getState().registration.registered === false;

export const useAppSelector: TypedUseSelectorHook<AppState> = useSelector;
export const useAppDispatch = (): AppStore['dispatch'] => useDispatch();

export const useIsRegistered = (): boolean => useAppSelector(({ registration }) => registration.registered);
