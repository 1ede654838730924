import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What a network scan found out about one device; kept whole, as it came. */
export interface ScanRecord {
  mac_address?: string;
  /** How well the device was recognised. */
  recog_rank?: number;
  [field: string]: unknown;
}

export type MacAddressCache = Record<string, ScanRecord>;

export interface DeviceListState {
  /** Ids of connected home devices that were added since the user last looked at them. */
  newDevices: Record<string, true>;
  /** The best recognised scan record of each MAC address. */
  macAddressCache: MacAddressCache;
}

const initialState: DeviceListState = { newDevices: {}, macAddressCache: {} };

/** Keeps the better recognised record of each address; gives back the same cache when nothing is better. */
export function updateCache(records: readonly ScanRecord[], cache: MacAddressCache = {}): MacAddressCache {
  let updated = cache;
  for (const record of records) {
    const address = record.mac_address;
    if (!address) continue;
    const rankToBeat = updated[address]?.recog_rank ?? 0;
    if ((record.recog_rank ?? 0) > rankToBeat) updated = { ...updated, [address]: record };
  }
  return updated;
}

export const deviceListSlice = createSlice({
  name: 'deviceList',
  initialState,
  reducers: {
    addNewDevice(state, { payload: id }: PayloadAction<string>) {
      state.newDevices[id] = true;
    },
    markDeviceViewed(state, { payload: id }: PayloadAction<string>) {
      delete state.newDevices[id];
    },
    deleteDevices(state, { payload: ids }: PayloadAction<string[]>) {
      for (const id of ids) delete state.newDevices[id];
    },
    /** Asks for the stored cache; `setMacAddressCache` brings it. */
    initMacAddressCache() {},
    updateMacAddressCache(state, { payload: records }: PayloadAction<ScanRecord[]>) {
      state.macAddressCache = updateCache(records, state.macAddressCache);
    },
    setMacAddressCache(state, { payload: cache }: PayloadAction<MacAddressCache>) {
      state.macAddressCache = cache;
    },
  },
});

export const deviceListActions = deviceListSlice.actions;
