import { call, put, select } from 'redux-saga/effects';
import { ignore } from '@/services/helpers/ignore';
import { clearImei } from '@/services/imeiStore';
import {
  AddMobileDeviceSuccess,
  GezUvozavDevicesSuccess,
  HideMobileDeviceDetailsForm,
  SendInAppDiagnosticInviteSuccess,
} from '../actions';
import { getAllDevices, sendInAppDiagnosticInvite, updateDevice } from '../api/operations';
import { storeDevice } from '../api/storing';
import { errorStateOf } from '../failures';
import { globalNavigate } from '../globalNavigate';
import { seleczUvozavDevices } from '../selectors';
import * as types from '../state/actionTypes';
import type { AddMobileDeviceAction, InventoryAction } from '../state/payloads';
import { removeAndLeave } from './removeAndLeave';
import {
  answerOf,
  clearError,
  currentUserData,
  markLoad,
  report,
  required,
  type Steps,
  showFailure,
  tell,
  watch,
} from './steps';

function* GetLateszUvozavDevices(): Steps {
  const { mobileInventoryId: inventoryId } = yield* currentUserData();
  yield* markLoad(types.GET_MOBILE_DEVICES, false);
  try {
    yield put(
      GezUvozavDevicesSuccess(yield* required(getAllDevices, { inventoryId }, 'Error loading devices')),
    );
    yield clearError();
  } catch (failure) {
    yield report(failure);
    const { gezUvozavDeviceStatus } = yield select(seleczUvozavDevices);
    // A plan without phones has none to miss, and a list that has come stays.
    const isMissing = inventoryId !== undefined && gezUvozavDeviceStatus === 'LOADING';
    yield* markLoad(types.GET_MOBILE_DEVICES, isMissing);
  }
}

/** A tablet has none: its naming step goes on by itself. */
const nextScreens: Record<string, 'RegistrationCompleteScreen' | 'LaunchSmartwatchDiagnosticsScreen'> = {
  SMPH: 'RegistrationCompleteScreen',
  SMAR: 'LaunchSmartwatchDiagnosticsScreen',
};

function* AddMobileDeviceAsync({ payload, reply }: AddMobileDeviceAction): Steps {
  try {
    const userData = yield* currentUserData();
    const { mobileDevices } = yield select(seleczUvozavDevices);
    const device = yield* answerOf(() => storeDevice(payload, mobileDevices, userData));
    yield put(AddMobileDeviceSuccess(device));
    yield clearError();
    // The device is added, whatever becomes of this.
    yield call(() => clearImei().catch(ignore));
    const screen = nextScreens[payload.deviceTypeCode ?? ''];
    if (screen) globalNavigate('DiagnosticsViewModalStack', { screen });
    reply?.resolve(device);
  } catch (failure) {
    yield report(failure);
    reply?.reject(failure);
  } finally {
    // Only a cancelled request is still open here.
    reply?.reject(new Error('The request was dropped'));
  }
}

function* UpdateMobileDeviceAsync({ payload }: InventoryAction<'UPDATE_MOBILE_DEVICE'>): Steps {
  yield tell(types.UPDATE_MOBILE_DEVICE_LOADING);
  try {
    const device = yield* required(updateDevice, payload, 'It was not possible to rename the device');
    yield tell(types.UPDATE_MOBILE_DEVICE_SUCCESS, device);
    yield put(HideMobileDeviceDetailsForm());
  } catch (failure) {
    yield tell(types.UPDATE_MOBILE_DEVICE_ERROR);
    yield tell(types.SET_MOBILE_DEVICE_DETAILS_FORM_ERROR_STATE, errorStateOf(failure));
  }
}

function* DeleteMobileDeviceAsync({ payload }: InventoryAction<'DELETE_MOBILE_DEVICE'>): Steps {
  yield tell(types.DELETE_MOBILE_DEVICE_LOADING);
  try {
    yield tell(types.DELETE_MOBILE_DEVICE_SUCCESS, yield* removeAndLeave(payload));
  } catch {
    yield showFailure();
    yield tell(types.DELETE_MOBILE_DEVICE_ERROR);
  }
}

function* SendInAppDiagnosticInviteAsync({
  payload,
}: InventoryAction<'SEND_IN_APP_DIAGNOSTIC_INVITE'>): Steps {
  try {
    const device = yield* required(
      sendInAppDiagnosticInvite,
      payload,
      'It was not possible to send the invite',
    );
    yield put(SendInAppDiagnosticInviteSuccess(device));
  } catch (failure) {
    yield report(failure);
  }
}

export const watchGetLateszUvozavDevices = watch(types.GET_MOBILE_DEVICES, GetLateszUvozavDevices);
export const watchAddNewMobileDevice = watch(types.ADD_MOBILE_DEVICE, AddMobileDeviceAsync);
export const watchUpdateMobileDevice = watch(types.UPDATE_MOBILE_DEVICE, UpdateMobileDeviceAsync);
export const watchDeleteMobileDevice = watch(types.DELETE_MOBILE_DEVICE, DeleteMobileDeviceAsync);
export const watchSendInAppDiagnosticInvite = watch(
  types.SEND_IN_APP_DIAGNOSTIC_INVITE,
  SendInAppDiagnosticInviteAsync,
);
