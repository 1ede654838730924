/*
 * Loads what the plan covers: the summary, the categories and the device types. Each task reads
 * the current user data first, then asks and stores the answer; a failure is reported and the
 * stored values stay.
 */
import { put } from 'redux-saga/effects';
import { GetCategoriesSuccess, GetdeviceTypesSuccess, GezUvozavTypesSuccess } from '../actions';
import { readCategories, readDeviceSummary } from '../api/contractReads';
import { getDeviceTypes } from '../api/operations';
import * as types from '../state/actionTypes';
import { answerOf, clearError, currentUserData, markLoad, report, type Steps, tell, watch } from './steps';

function* GetDeviceSummary(): Steps {
  const userData = yield* currentUserData();
  try {
    yield tell(types.GET_SUMMARY_SUCCESS, yield* answerOf(() => readDeviceSummary(userData)));
    // Of the three tasks, this one alone clears the error after a good answer.
    yield clearError();
  } catch (failure) {
    yield report(failure);
  }
}

function* GetCategories(): Steps {
  const userData = yield* currentUserData();
  // The old failure mark is taken back before the request, so it doesn't stand while a retry runs.
  yield* markLoad(types.GET_CATEGORIES, false);
  try {
    yield put(GetCategoriesSuccess(yield* answerOf(() => readCategories(userData))));
  } catch (failure) {
    yield report(failure);
    yield* markLoad(types.GET_CATEGORIES, true);
  }
}

function* GetDeviceTypes(): Steps {
  const userData = yield* currentUserData();
  const typesOf = (inventoryId?: number) => answerOf(() => getDeviceTypes({ inventoryId }, userData));
  yield* markLoad(types.GET_DEVICE_TYPES, false);
  try {
    // Both lists are fetched before either is stored. If the second request fails, the home types
    // stay as they were too, and the whole load is marked as failed.
    const homeTypes = yield* typesOf(userData.inventoryId);
    const mobileTypes = yield* typesOf(userData.mobileInventoryId);
    yield put(GetdeviceTypesSuccess(homeTypes));
    yield put(GezUvozavTypesSuccess(mobileTypes));
  } catch (failure) {
    yield report(failure);
    yield* markLoad(types.GET_DEVICE_TYPES, true);
  }
}

export const watchGetLatestSummary = watch(types.GET_SUMMARY, GetDeviceSummary);
export const watchGetCategories = watch(types.GET_CATEGORIES, GetCategories);
export const watchGetDeviceTypes = watch(types.GET_DEVICE_TYPES, GetDeviceTypes);
