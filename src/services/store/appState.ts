import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';
import type { AccountVerificationState } from '../account/accountVerificationSlice';
import type { ExperimentsState } from '../experiments/experiments';
import type { NavigationState } from '../navigation/navigationState';
import type { RegistrationState } from '../registration/registrationState';
import type { DeviceListState } from './deviceList';
import type { RegistrationModalState } from './registrationModal';
import type { TabSelectedState } from './tabSelected';

/** Everything that the app shares between its screens and services. A feature's slice adds itself. */
export interface AppState {
  accountVerification: AccountVerificationState;
  deviceList: DeviceListState;
  experiments: ExperimentsState;
  navigation: NavigationState;
  registration: RegistrationState;
  registrationModal: RegistrationModalState;
  tabSelected: TabSelectedState;
}

/**
 * Work that follows an action. The store starts every effect after each action, waits for none of them and
 * drops their failures; `state` is the state after the action.
 */
export type Effect = (dispatch: Dispatch, action: UnknownAction, state: AppState) => Promise<void>;
