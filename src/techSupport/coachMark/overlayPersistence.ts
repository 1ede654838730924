/*
 * Keeps two flags and one dismiss state in storage.
 */
import { storageKeys as keys, type StorageKey } from '@/config/storageKeys';
import { getValue, storeValue } from '@/services/storage/storedValues';

const isMarked = async (key: string) => (await getValue(key)) !== null;
/**
 * A flag is on when anything at all is stored, so the word itself carries no meaning; null turns
 * it off.
 */
const mark = (key: StorageKey, isOn: boolean) => storeValue(key, isOn ? 'defer' : null);

/** What is known of the coach mark across runs of the app. */
const OverlayPersistence = {
  overlayShown: () => isMarked(keys.fabOverlayShown),
  setOverlayShown: (isShown = true) => mark(keys.fabOverlayShown, isShown),
  overlayDismissState: async () => (await getValue(keys.fabOverlayDismissState)) || 'default',
  setOverlayDismissState: (state: 'shown' | 'dismissed') => storeValue(keys.fabOverlayDismissState, state),
  deferOverlay: () => isMarked(keys.deferFabOverlay),
  setDeferOverlay: (isDeferred = true) => mark(keys.deferFabOverlay, isDeferred),
};

/**
 * The same object comes back each time, so effects may list it as a dependency without running
 * again.
 */
export const useOverlayPersistence = () => OverlayPersistence;
