import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';
import type { BackupState } from '@/backup/backupSlice';
import type { HomeDeviceInventoryState } from '@/HomeDeviceInventory/homeDeviceInventorySlice';
import type { SundrelState } from '@/Sundrel/sundrelSlice';
import type { TestRunsState } from '@/TradeInAndDiagnostic/testRunsSlice';
import type { AccountVerificationState } from '../account/accountVerificationSlice';
import type { ExperimentsState } from '../experiments/experiments';
import type { NavigationState } from '../navigation/navigationState';
import type { RegistrationState } from '../registration/registrationState';
import type { DeviceListState } from './deviceList';
import type { RegistrationModalState } from './registrationModal';
import type { TabSelectedState } from './tabSelected';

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
