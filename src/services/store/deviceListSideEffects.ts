import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import type { Effect } from './appState';
import { deviceListActions } from './deviceList';

const { initMacAddressCache, setMacAddressCache, updateMacAddressCache } = deviceListActions;

export const initializeMacCache: Effect = async (dispatch, action) => {
  if (!initMacAddressCache.match(action)) return;
  const stored = await keyValueStore.getItem(storageKeys.macAddressCache);
  dispatch(setMacAddressCache(JSON.parse(stored ?? '{}')));
};

export const persistMacCache: Effect = async (_, action, { deviceList }) => {
  if (!updateMacAddressCache.match(action)) return;
  await keyValueStore.setItem(storageKeys.macAddressCache, JSON.stringify(deviceList.macAddressCache));
};

export const deviceListSideEffects = [initializeMacCache, persistMacCache];
