import { call, put, select } from 'redux-saga/effects';
import { localize } from '@/localization/localize';
import {
  CloseForm,
  GetDevices,
  HideDeviceDetailsForm,
  ReloadData,
  SetErrorState,
  SetLoading,
} from '../actions';
import { getAllDevices, updateDevice } from '../api/operations';
import { removeDevice, storeDevice, storeReceipt } from '../api/storing';
import { errorStateOf } from '../failures';
import { selectDevices } from '../selectors';
import * as types from '../state/actionTypes';
import type { InventoryAction } from '../state/payloads';
import { showInventoryToast } from '../ui/showInventoryToast';
import { notDeleted, removeAndLeave } from './removeAndLeave';
import {
  answerOf,
  clearError,
  currentUserData,
  report,
  required,
  type Steps,
  showFailure,
  tell,
  watch,
} from './steps';

function* GetLatestDevices(): Steps {
  const { inventoryId } = yield* currentUserData();
  yield tell(types.GET_DEVICES_LOADING);
  try {
    yield tell(
      types.GET_DEVICES_SUCCESS,
      yield* required(getAllDevices, { inventoryId }, 'Error loading devices'),
    );
  } catch (failure) {
    yield tell(types.GET_DEVICES_ERROR);
    yield report(failure);
  }
}

function* AddDeviceAsync({ payload }: InventoryAction<'ADD_DEVICE'>): Steps {
  yield put(SetLoading(true));
  try {
    const userData = yield* currentUserData();
    const { devices } = yield select(selectDevices);
    yield* answerOf(() => storeDevice(payload.device, devices, userData));
    yield put(GetDevices());
    yield put(SetLoading(false));
    yield put(CloseForm());
  } catch (failure) {
    yield put(SetLoading(false));
    yield report(failure);
    yield showFailure();
  }
}

function* EditDeviceAsync({ payload }: InventoryAction<'EDIT_DEVICE'>): Steps {
  yield tell(types.LOADING_EDIT_DEVICE);
  try {
    const device = yield* required(updateDevice, payload.device, 'It was not possible to change the device');
    yield tell(types.EDIT_DEVICE_SUCCESS, device);
    yield put(HideDeviceDetailsForm());
  } catch (failure) {
    const error = errorStateOf(failure);
    yield tell(types.EDIT_DEVICE_ERROR);
    yield error.message?.includes('Duplicate Item Name')
      ? put(SetErrorState(error))
      : tell(types.SET_DEVICE_DETAILS_FORM_ERROR_STATE, error);
  }
}

function* DeleteDevice({ payload: { id } }: InventoryAction<'DELETE_DEVICE'>): Steps {
  try {
    yield* required(removeDevice, { id }, notDeleted);
    yield clearError();
  } catch (failure) {
    yield report(failure);
  } finally {
    // Also when a newer removal cancels this one. After a sign-out there is nothing to reload.
    if ((yield* currentUserData()).deviceInventoryBaseUrl) {
      yield put(ReloadData());
      yield put(CloseForm());
    }
  }
}

function* DeleteHomeDeviceAsync({ payload }: InventoryAction<'DELETE_HOME_DEVICE'>): Steps {
  yield tell(types.DELETE_HOME_DEVICE_LOADING);
  try {
    yield tell(types.DELETE_HOME_DEVICE_SUCCESS, yield* removeAndLeave(payload));
  } catch {
    yield showFailure();
    yield tell(types.DELETE_HOME_DEVICE_ERROR);
  }
}

function* UploadDeviceReceiptAsync({ payload }: InventoryAction<'UPLOAD_DEVICE_RECEIPT'>): Steps {
  yield tell(types.UPLOAD_DEVICE_RECEIPT_LOADING);
  try {
    const userData = yield* currentUserData();
    const device = yield* answerOf(() => storeReceipt(payload, userData));
    yield tell(types.UPLOAD_DEVICE_RECEIPT_SUCCESS, device);
    yield call(showInventoryToast, localize('LABEL')('Receipt added successfully.'));
  } catch {
    yield tell(types.UPLOAD_DEVICE_RECEIPT_ERROR);
  }
}

export const watchGetLatestDevices = watch(types.GET_DEVICES, GetLatestDevices);
export const watchAddDevice = watch(types.ADD_DEVICE, AddDeviceAsync);
export const watchEditDevice = watch(types.EDIT_DEVICE, EditDeviceAsync);
export const watchDeleteDevice = watch(types.DELETE_DEVICE, DeleteDevice);
export const watchDeleteHomeDevice = watch(types.DELETE_HOME_DEVICE, DeleteHomeDeviceAsync);
export const watchUploadDeviceReceipt = watch(types.UPLOAD_DEVICE_RECEIPT, UploadDeviceReceiptAsync);
