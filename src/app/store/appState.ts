import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';
import type { AccountVerificationState } from '../../services/account/accountVerificationSlice';
import type { NavigationState } from '../../services/navigation/navigationState';
import type { RegistrationState } from '../../services/registration/registrationState';
import type { BackupState } from './backup';
import type { DeviceListState } from './deviceList';
import type { ExperimentsState } from './experiments';
import type { HomeDeviceInventoryState } from './homeDeviceInventory';
import type { RegistrationModalState } from './registrationModal';
import type { SundrelState } from './sundrel';
import type { TabSelectedState } from './tabSelected';
import type { TestRunsState } from './testRuns';

/** Everything that the app shares between its screens and services. */
export interface AppState {
  accountVerification: AccountVerificationState;
  backup: BackupState;
  deviceList: DeviceListState;
  experiments: ExperimentsState;
  homeDeviceInventory: HomeDeviceInventoryState;
  navigation: NavigationState;
  sundrel: SundrelState;
  registration: RegistrationState;
  registrationModal: RegistrationModalState;
  tabSelected: TabSelectedState;
  testRuns: TestRunsState;
}

/**
 * Work that follows an action. The store starts every effect after each action, waits for none of them and
 * drops their failures; `state` is the state after the action.
 */
export type Effect = (dispatch: Dispatch, action: UnknownAction, state: AppState) => Promise<void>;
