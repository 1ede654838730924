import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { backupReducer } from '@/backup/backupSlice';
import { homeDeviceInventoryReducer } from '@/HomeDeviceInventory/homeDeviceInventorySlice';
import { sundrelSlice } from '@/Sundrel/sundrelSlice';
import { accountVerificationSlice } from '@/services/account/accountVerificationSlice';
import { type AppStore, provideStore } from '@/services/appStore';
import { initializeExperiments } from '@/services/experiments/experimentGroups';
import { experimentsSlice } from '@/services/experiments/experiments';
import { navigationSlice } from '@/services/navigation/navigationState';
import { initializeRegistration } from '@/services/registration/initializeRegistration';
import { registrationReducer } from '@/services/registration/registrationReducer';
import { deviceListSlice } from '@/services/store/deviceList';
import { modalReducer } from '@/services/store/registrationModal';
import { tabSelectedReducer } from '@/services/store/tabSelected';
import { watcherTasks } from '@/services/store/watcherTasks';
import { testRunsSlice } from '@/TradeInAndDiagnostic/testRunsSlice';
import { appSideEffects } from './sideEffects';

const reducer = combineReducers({
  accountVerification: accountVerificationSlice.reducer,
  backup: backupReducer,
  deviceList: deviceListSlice.reducer,
  experiments: experimentsSlice.reducer,
  homeDeviceInventory: homeDeviceInventoryReducer,
  navigation: navigationSlice.reducer,
  sundrel: sundrelSlice.reducer,
  registration: registrationReducer,
  registrationModal: modalReducer,
  tabSelected: tabSelectedReducer,
  testRuns: testRunsSlice.reducer,
});

/** A store that knows the stored registration and the experiment groups. It waits for storage only. */
export async function makeStore(): Promise<AppStore> {
  const store: AppStore = configureStore({
    reducer,
    middleware: () => new Tuple(appSideEffects, watcherTasks),
    devTools: __DEV__,
  });
  await initializeRegistration(store);
  await initializeExperiments(store);
  return store;
}

let starting: Promise<void> | undefined;

/** Builds the one store of the process. After a failure, which the caller shows, the next call tries again. */
export function startStore(): Promise<void> {
  starting ??= makeStore()
    .then(provideStore)
    .catch((error) => {
      starting = undefined;
      throw error;
    });
  return starting;
}
