import { storageKeys } from '@/config/storageKeys';
import { isRecord, isRecordOf } from '../helpers/json';
import { getJson } from '../storage/storedJson';
import { storeValue } from '../storage/storedValues';
import type { Effect } from './appState';
import { deviceListActions } from './deviceList';

const { initMacAddressCache, setMacAddressCache, updateMacAddressCache } = deviceListActions;

const initializeMacCache: Effect = async (dispatch, action) => {
  if (!initMacAddressCache.match(action)) return;
  dispatch(setMacAddressCache(await getJson(storageKeys.macAddressCache, isRecordOf(isRecord), {})));
};

const persistMacCache: Effect = async (_, action, { deviceList }) => {
  if (!updateMacAddressCache.match(action)) return;
  await storeValue(storageKeys.macAddressCache, JSON.stringify(deviceList.macAddressCache));
};

export const deviceListSideEffects = [initializeMacCache, persistMacCache];
