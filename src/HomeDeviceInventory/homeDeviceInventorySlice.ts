/*
 * Combines the inventory's reducers into one and makes the resulting state known to the app's
 * store type. Each key below is also the name under which that part of the state is read. Nothing
 * here creates a store; the reducer has to be mounted under `homeDeviceInventory` for the types to
 * match.
 */
import { combineReducers } from '@reduxjs/toolkit';
import {
  categoryReducer,
  deviceTypeReducer,
  errorReducer,
  initialSettingsReducer,
  loadingDataReducer,
  summaryReducer,
  userDataReducer,
} from './state/contract';
import { deviceReducer, enrolledDeviceReducer } from './state/devices';
import { guideOptionsReducer, shareFeedbackReducer } from './state/guides';
import { deviceDetailsReducer, deviceFormReducer, searchContentReducer } from './state/sheets';

export const homeDeviceInventoryReducer = combineReducers({
  enrolledDevice: enrolledDeviceReducer,
  category: categoryReducer,
  deviceType: deviceTypeReducer,
  device: deviceReducer,
  deviceDetails: deviceDetailsReducer,
  deviceForm: deviceFormReducer,
  userData: userDataReducer,
  summaryData: summaryReducer,
  loadingState: loadingDataReducer,
  error: errorReducer,
  guideOptions: guideOptionsReducer,
  shareFeedback: shareFeedbackReducer,
  searchContent: searchContentReducer,
  initialSettings: initialSettingsReducer,
});

/**
 * Inferred from the reducer, so a new key appears in the type by itself.
 */
export type HomeDeviceInventoryState = ReturnType<typeof homeDeviceInventoryReducer>;

/**
 * Merges into the existing interface at compile time only; it adds nothing to a running store.
 */
declare module '@/services/store/appState' {
  interface AppState {
    homeDeviceInventory: HomeDeviceInventoryState;
  }
}

/** @offered For a store that holds the inventory alone. */
export const initialApplicationState = homeDeviceInventoryReducer(undefined, { type: '' });

/**
 * For a store that holds the inventory alone.
 * @offered The app has a store of its own.
 */
export const rootReducer = combineReducers({ homeDeviceInventory: homeDeviceInventoryReducer });
