/*
 * Builds the reducers for what the contract and the start-up bring into the state. Most give
 * makeReducer a default and a table from action type to changed fields, which are laid over the
 * old slice, so a field that isn't named keeps its value. User data wrap such a reducer, since
 * saving them has to drop fields and not merge them.
 */
import type { Reducer } from '@reduxjs/toolkit';
import type {
  ErrorState,
  InventoryCategory,
  InventoryDeviceType,
  InventorySummary,
  InventoryUserData,
  Status,
} from '../records';
import { makeReducer } from './makeReducer';
import type { Payloads } from './payloads';

const withInventories = makeReducer<InventoryUserData>(
  {
    accessToken: '',
    appBrandingKey: '',
    appId: '',
    catalogApiKey: '',
    catalogSource: null,
    catalogUrl: '',
    contractId: '',
    dealerCode: '',
    deviceInventoryBaseUrl: '',
    email: '',
    externalSessionId: '',
    fileClaimUrl: '',
    phoneBrand: '',
    phoneModel: '',
    phoneNumber: '',
    showEnrolledDevices: false,
    subFeatures: [],
    whiteLabeledAppKey: '',
    receiptUploadEnabled: false,
  },
  {
    // Both ids are written each time, so an inventory that is absent from the payload sets its id
    // to undefined. The provider is compared exactly, and a missing program leaves receipt upload
    // off.
    CREATE_OR_GET_INVENTORIES_SUCCESS: ({ mobileInventory, gadgetInventory }) => ({
      mobileInventoryId: mobileInventory?.id,
      inventoryId: gadgetInventory?.id,
      receiptUploadEnabled: gadgetInventory?.program?.policyProvider === 'YORVANE',
    }),
  },
);

/** Saved user data replace all that was there, the inventories too. */
export const userDataReducer: Reducer<InventoryUserData> = (state, action) =>
  action.type === 'SAVE_USER_DATA'
    ? { ...(action.payload as InventoryUserData) }
    : withInventories(state, action);

/** "SUCCESS": the loads have been started. "ERROR": the inventories couldn't be had. */
export const initialSettingsReducer = makeReducer<{
  /**
   * Stays null until the start-up first reports.
   */
  getInitialSettingsStatus: Status | null;
  failedLoads?: Payloads['SET_LOAD_FAILED'];
}>(
  { getInitialSettingsStatus: null },
  {
    GET_INITIAL_SETTINGS_LOADING: { getInitialSettingsStatus: 'LOADING' },
    GET_INITIAL_SETTINGS_SUCCESS: { getInitialSettingsStatus: 'SUCCESS' },
    GET_INITIAL_SETTINGS_ERROR: { getInitialSettingsStatus: 'ERROR' },
    // Merged by key, so loads that run side by side keep each other's marks: { GET_CATEGORIES:
    // true } and then { GET_DEVICE_TYPES: false } leaves both.
    SET_LOAD_FAILED: (load, { failedLoads }) => ({ failedLoads: { ...failedLoads, ...load } }),
  },
);

export const categoryReducer = makeReducer<{ categories: readonly InventoryCategory[] }>(
  { categories: [] },
  { GET_CATEGORIES_SUCCESS: (categories) => ({ categories }) },
);

export const deviceTypeReducer = makeReducer<
  Record<'deviceTypes' | 'mobileDeviceTypes', readonly InventoryDeviceType[]>
>(
  { deviceTypes: [], mobileDeviceTypes: [] },
  {
    // Null keeps the former list, while an empty list replaces it, so readers can count on an
    // array.
    GET_DEVICE_TYPES_SUCCESS: (types, { deviceTypes }) => ({ deviceTypes: types ?? deviceTypes }),
    GET_MOBILE_TYPES_SUCCESS: (types, { mobileDeviceTypes }) => ({
      mobileDeviceTypes: types ?? mobileDeviceTypes,
    }),
  },
);

/**
 * The two fields are picked by name, which keeps anything else in the answer out of the state.
 */
export const summaryReducer = makeReducer<InventorySummary>(
  { deviceCount: 0, deviceValue: 0 },
  { GET_SUMMARY_SUCCESS: ({ deviceCount, deviceValue }) => ({ deviceCount, deviceValue }) },
);

export const loadingDataReducer = makeReducer(
  { loading: false },
  { SET_LOADING: (loading) => ({ loading }) },
);

/** A payload without `message` keeps the old one. */
export const errorReducer = makeReducer<ErrorState>({ error: false }, { SET_ERROR_STATE: (error) => error });
