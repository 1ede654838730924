import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { isRecord, isRecordOf } from '../helpers/json';
import { getJson } from '../storage/storedJson';
import type { Effect } from './appState';
import { deviceListActions } from './deviceList';

const { initMacAddressCache, setMacAddressCache, updateMacAddressCache } = deviceListActions;

const initializeMacCache: Effect = async (dispatch, action) => {
  if (!initMacAddressCache.match(action)) return;
  dispatch(setMacAddressCache(await getJson(storageKeys.macAddressCache, isRecordOf(isRecord), {})));
};

const persistMacCache: Effect = async (_, action, { deviceList }) => {
  if (!updateMacAddressCache.match(action)) return;
  await keyValueStore.setItem(storageKeys.macAddressCache, JSON.stringify(deviceList.macAddressCache));
};

const forgetMacCache: Effect = async (_, { type }) => {
  if (type === 'REGISTRATION/UNREGISTER') await keyValueStore.removeItem(storageKeys.macAddressCache);
};

export const deviceListSideEffects = [initializeMacCache, persistMacCache, forgetMacCache];
