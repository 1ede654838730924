import { combineReducers, configureStore, type Reducer, Tuple } from '@reduxjs/toolkit';
import { backupReducer } from '@/backup/backupSlice';
import { homeDeviceInventoryReducer } from '@/HomeDeviceInventory/homeDeviceInventorySlice';
import { sundrelReducer } from '@/Sundrel/sundrelSlice';
import { accountVerificationSlice } from '@/services/account/accountVerificationSlice';
import { type AppStore, provideStore } from '@/services/appStore';
import { initializeExperiments } from '@/services/experiments/experimentGroups';
import { experimentsSlice } from '@/services/experiments/experiments';
import { type NavigatorName, navigationSlice } from '@/services/navigation/navigationState';
import { provideDecision } from '@/services/navigation/showNextScreen';
import { provideTeardown } from '@/services/registration/ending';
import { initializeRegistration } from '@/services/registration/initializeRegistration';
import { registrationReducer } from '@/services/registration/registrationReducer';
import type { AppState } from '@/services/store/appState';
import { deviceListSlice } from '@/services/store/deviceList';
import { modalReducer } from '@/services/store/registrationModal';
import { tabSelectedReducer } from '@/services/store/tabSelected';
import { watcherTasks } from '@/services/store/watcherTasks';
import { testRunsSlice } from '@/TradeInAndDiagnostic/testRunsSlice';
import { leaveFinishedFlow } from '../navigation/determineNextScreen';
import { connectInventory } from './connectInventory';
import { appSideEffects } from './sideEffects';

const slices = combineReducers({
  accountVerification: accountVerificationSlice.reducer,
  backup: backupReducer,
  deviceList: deviceListSlice.reducer,
  experiments: experimentsSlice.reducer,
  homeDeviceInventory: homeDeviceInventoryReducer,
  navigation: navigationSlice.reducer,
  sundrel: sundrelReducer,
  registration: registrationReducer,
  registrationModal: modalReducer,
  tabSelected: tabSelectedReducer,
  testRuns: testRunsSlice.reducer,
});

/** The registration says itself what its end means, and the app goes on showing its navigator. */
const outlastingSlices = ({ registration, navigation }: AppState) => ({ registration, navigation });

const { backup, deviceList, experiments, homeDeviceInventory, sundrel, testRuns } = slices(undefined, {
  type: 'none',
});
/** They are about the user, so they stay empty without one: an answer or an event may come late. */
const withoutUser = { backup, deviceList, experiments, homeDeviceInventory, sundrel, testRuns };

const ofFirstRun: readonly NavigatorName[] = ['Initial', 'PreRegistration'];

/**
 * The store outlives the user: every slice starts anew when the registration ends, and what still goes on of it
 * neither fills one nor leads the next user anywhere.
 */
const reducer: Reducer<AppState> = (state, action) => {
  const next = slices(
    state && action.type === 'REGISTRATION/UNREGISTER' ? outlastingSlices(state) : state,
    action,
  );
  if (next.registration.registered) return next;
  const isLate = state && !ofFirstRun.includes(next.navigation.navigator);
  return { ...next, ...withoutUser, navigation: isLate ? state.navigation : next.navigation };
};

/** A store that knows the stored registration and the experiment groups. It waits for storage only. */
export async function makeStore(): Promise<AppStore> {
  provideDecision(leaveFinishedFlow);
  provideTeardown(async () => (await import('./sdkTeardown')).sdkTeardown);
  connectInventory();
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
