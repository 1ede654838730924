/*
 * Turns a list of effects into one Redux middleware and puts together the app's own list from its
 * features. An action passes the reducers first, then each effect is started without waiting for
 * the one before.
 */
import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { startInventoryTasks } from '@/HomeDeviceInventory/startInventoryTasks';
import { experimentsSideEffects } from '@/services/experiments/experimentGroups';
import { ignore } from '@/services/helpers/ignore';
import { registrationEffects } from '@/services/registration/registrationEffects';
import type { AppState, Effect } from '@/services/store/appState';
import { deviceListSideEffects } from '@/services/store/deviceListSideEffects';
import { tabBarTypeEffects } from '@/services/store/tabBarTypeEffects';
import { sdkStarters } from './sdkStarters';

/** Starts every effect after each action, in order. Their failures never reach whoever dispatched it. */
export const makeSideEffects =
  (effects: readonly Effect[]): Middleware<object, AppState> =>
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const result = next(action);
    for (const effect of effects) {
      // The async wrapper turns a synchronous throw into a rejection, so one catch covers both.
      // The state is read anew for each effect, as an earlier one may have dispatched.
      const run = async () => effect(dispatch, action as UnknownAction, getState());
      run().catch(ignore);
    }
    return result;
  };

export const appSideEffects = makeSideEffects([
  ...registrationEffects(sdkStarters),
  ...deviceListSideEffects,
  ...experimentsSideEffects,
  ...tabBarTypeEffects,
  startInventoryTasks,
]);
