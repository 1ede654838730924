import { put, select } from 'redux-saga/effects';
import type { InventoryPolicy } from '@/config/features/featureTypes';
import { getFeatures } from '@/services/features/features';
import * as actions from '../actions';
import { createOrGetInventory } from '../api/operations';
import { isDeviceInventoryFeatureV2 } from '../bootstrap/inventoryFeature';
import { selectInitialSettings } from '../selectors';
import * as types from '../state/actionTypes';
import type { Inventories, InventoryAction } from '../state/payloads';
import { answerOf, currentUserData, required, type Steps, tell, watch } from './steps';

function* GetInitialAppSettings({ payload }: InventoryAction<'GET_INITIAL_SETTINGS'>): Steps {
  const { contractId, email, inventoryId, mobileInventoryId, receiptUploadEnabled } =
    yield* currentUserData();
  // Every screen that opens starts anew. For the same contract, the inventories stay usable meanwhile.
  const isKnown = (inventoryId ?? mobileInventoryId) !== undefined;
  const isSameContract = contractId === payload.contractId && email === payload.email;
  const kept = isKnown && isSameContract && { inventoryId, mobileInventoryId, receiptUploadEnabled };
  yield put(actions.SaveUserData({ ...payload, ...kept }));
  yield put(actions.SetLoading(true));
  yield put(actions.CreateOrGetInventory());
  yield tell(types.GET_INITIAL_SETTINGS_LOADING);
  yield put(actions.GetSummary());
  yield put(actions.GetCategories());
  yield put(actions.SetLoading(false));
  yield tell(types.GET_INITIAL_SETTINGS_SUCCESS);
}

/** The first policy, and at most one more of the same plan. */
function policiesOfFirstPlan(policies: InventoryPolicy[]): InventoryPolicy[] {
  const plan = policies[0]?.masterCertificateNumber;
  return plan
    ? policies.filter((policy) => policy.masterCertificateNumber === plan).slice(0, 2)
    : policies.slice(0, 1);
}

/** Null where the feature names no policies, as its first version never does. */
function* inventoriesOfPlan(): Steps<Inventories | null> {
  const { appBrandingKey } = yield* currentUserData();
  const { deviceInventoryFeature: feature } = yield* answerOf(getFeatures);
  if (!isDeviceInventoryFeatureV2(feature) || feature.policies.length === 0) return null;
  const inventories: Inventories = {};
  for (const { dealerId, policyNumber, policyType } of policiesOfFirstPlan(feature.policies)) {
    inventories[policyType === 'MOBILE' ? 'mobileInventory' : 'gadgetInventory'] = yield* required(
      createOrGetInventory,
      { dealerCode: dealerId, policyCertificateNumber: policyNumber, program: { appBrandingKey } },
      `Unable to create or get inventory for policyCertificateNumber ${policyNumber}`,
    );
  }
  return inventories;
}

function* CreateOrGetInventory(): Steps {
  const isRetry = (yield select(selectInitialSettings)).getInitialSettingsStatus === 'ERROR';
  if (isRetry) yield tell(types.GET_INITIAL_SETTINGS_LOADING);
  try {
    const inventories = yield* inventoriesOfPlan();
    if (inventories) yield put(actions.CreateOrGetInventoriesSuccess(inventories));
    if (isRetry) yield tell(types.GET_INITIAL_SETTINGS_SUCCESS);
  } catch {
    yield tell(types.GET_INITIAL_SETTINGS_ERROR);
  }
}

function* whileLoading(...requests: { type: string }[]): Steps {
  yield put(actions.SetLoading(true));
  for (const request of requests) yield put(request);
  yield put(actions.SetLoading(false));
}

const inventoryLoads = [actions.GetDeviceTypes(), actions.GetDevices(), actions.GetEnrolledDevices()];

const ReloadInventoryData = () => whileLoading(...inventoryLoads);
const ReloadData = () => whileLoading(actions.GetSummary(), actions.GetCategories(), ...inventoryLoads);

export const watchGetInitialAppSettings = watch(types.GET_INITIAL_SETTINGS, GetInitialAppSettings);
export const watchCreateOrGetInventory = watch(types.CREATE_OR_GET_INVENTORY, CreateOrGetInventory);
export const watchCreateInventoriesSuccess = watch(
  types.CREATE_OR_GET_INVENTORIES_SUCCESS,
  ReloadInventoryData,
);
export const watchReloadData = watch(types.RELOAD_DATA, ReloadData);
