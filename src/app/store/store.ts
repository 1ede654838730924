import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { accountVerificationSlice } from '../../services/account/accountVerificationSlice';
import { type AppStore, provideStore } from '../../services/appStore';
import { navigationSlice } from '../../services/navigation/navigationState';
import { initializeRegistration } from '../../services/registration/initializeRegistration';
import { registrationReducer } from '../../services/registration/registrationReducer';
import { backupReducer } from './backup';
import { deviceListSlice } from './deviceList';
import { initializeExperiments } from './experimentGroups';
import { experimentsSlice } from './experiments';
import { homeDeviceInventoryReducer } from './homeDeviceInventory';
import { modalReducer } from './registrationModal';
import { appSideEffects } from './sideEffects';
import { sundrelSlice } from './sundrel';
import { tabSelectedReducer } from './tabSelected';
import { testRunsSlice } from './testRuns';
import { watcherTasks } from './watcherTasks';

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
