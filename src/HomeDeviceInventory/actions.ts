/*
 * Builds the actions that screens and tasks send to the inventory's state. Two small factories
 * make nearly all the creators: one for actions that are only a type, one for those with a payload
 * typed by that type. Calling a creator merely returns an object; nothing happens until it is
 * dispatched.
 */
import * as types from './state/actionTypes';
import type { AddMobileDeviceAction, InventoryAction, Payloads } from './state/payloads';

/**
 * The creator takes no arguments, so a handler of such an action has to find its input elsewhere,
 * for instance in the state.
 */
const plain =
  <Type extends keyof Payloads>(type: Type) =>
  () => ({ type });

/**
 * The payload's type is looked up in `Payloads` by the action type, so a creator can't be called
 * with the payload of another action.
 */
const carrying =
  <Type extends keyof Payloads>(type: Type) =>
  (payload: Payloads[Type]): InventoryAction<Type> => ({ type, payload });

// Start-up
export const GetInitialSettings = carrying(types.GET_INITIAL_SETTINGS);
export const SaveUserData = carrying(types.SAVE_USER_DATA);
/**
 * Carries no input, unlike `SaveUserData` above it.
 */
export const CreateOrGetInventory = plain(types.CREATE_OR_GET_INVENTORY);
export const CreateOrGetInventoriesSuccess = carrying(types.CREATE_OR_GET_INVENTORIES_SUCCESS);
export const ReloadData = plain(types.RELOAD_DATA);
export const SetLoading = carrying(types.SET_LOADING);
export const SetErrorState = carrying(types.SET_ERROR_STATE);

// What the plan covers
export const GetSummary = plain(types.GET_SUMMARY);
export const GetCategories = plain(types.GET_CATEGORIES);
export const GetCategoriesSuccess = carrying(types.GET_CATEGORIES_SUCCESS);
export const GetDeviceTypes = plain(types.GET_DEVICE_TYPES);
export const GetdeviceTypesSuccess = carrying(types.GET_DEVICE_TYPES_SUCCESS);
/**
 * The creator's name differs from its type: search for `GET_MOBILE_TYPES_SUCCESS` to find what
 * handles it.
 */
export const GezUvozavTypesSuccess = carrying(types.GET_MOBILE_TYPES_SUCCESS);

// Home devices
export const GetDevices = plain(types.GET_DEVICES);
export const AddDevice = carrying(types.ADD_DEVICE);
export const AddDeviceSuccess = carrying(types.ADD_DEVICE_SUCCESS);
export const EditDevice = carrying(types.EDIT_DEVICE);
export const DeleteDevice = carrying(types.DELETE_DEVICE);
/**
 * A separate type from `DELETE_DEVICE` above, so a handler of one doesn't see the other.
 */
export const DeleteHomeDevice = carrying(types.DELETE_HOME_DEVICE);
export const UploadDeviceReceipt = carrying(types.UPLOAD_DEVICE_RECEIPT);

// Enrolled devices
export const GetEnrolledDevices = plain(types.GET_MOBILE_DEVICES);
export const GezUvozavDevicesSuccess = carrying(types.GET_MOBILE_DEVICES_SUCCESS);
/**
 * Written out by hand because it has a second, optional part beside the payload. Without a `reply`
 * the key is still there, with the value undefined.
 */
export const AddMobileDevice = (
  payload: Payloads['ADD_MOBILE_DEVICE'],
  reply?: AddMobileDeviceAction['reply'],
): AddMobileDeviceAction => ({ type: types.ADD_MOBILE_DEVICE, payload, reply });
export const AddMobileDeviceSuccess = carrying(types.ADD_MOBILE_DEVICE_SUCCESS);
export const UpdateMobileDevice = carrying(types.UPDATE_MOBILE_DEVICE);
export const DeleteMobileDevice = carrying(types.DELETE_MOBILE_DEVICE);
/** @offered Every task has its action; no screen sends this one. */
export const SendInAppDiagnosticInvite = carrying(types.SEND_IN_APP_DIAGNOSTIC_INVITE);
export const SendInAppDiagnosticInviteSuccess = carrying(types.SEND_IN_APP_DIAGNOSTIC_INVITE_SUCCESS);

// Forms and sheets
export const ShowFloatingActionButton = plain(types.SHOW_ADD_DEVICE_BUTTON);
/**
 * The action type speaks of the add-device button, not of a floating one.
 */
export const HideFloatingActionButton = plain(types.HIDE_ADD_DEVICE_BUTTON);
export const ShowDeviceDetailsForm = plain(types.SHOW_DEVICE_DETAILS_FORM);
export const HideDeviceDetailsForm = plain(types.HIDE_DEVICE_DETAILS_FORM);
export const ShowMobileDeviceDetailsForm = plain(types.SHOW_MOBILE_DEVICE_DETAILS_FORM);
export const HideMobileDeviceDetailsForm = plain(types.HIDE_MOBILE_DEVICE_DETAILS_FORM);
export const ShowQB3TechSupportModal = plain(types.SHOW_QB3_TECH_SUPPORT_MODAL);
export const HideQB3TechSupportModal = plain(types.HIDE_QB3_TECH_SUPPORT_MODAL);
export const OpenNewForm = carrying(types.OPEN_FORM_NEW_ITEM);
export const OpenEditForm = carrying(types.OPEN_FORM_EDIT_ITEM);
/**
 * Opening has two actions, for a new item and for an existing one, each with a payload; closing
 * has this one for both.
 */
export const CloseForm = plain(types.CLOSE_FORM);
export const OpenSearch = plain(types.OPEN_SEARCH);
export const CloseSearch = plain(types.CLOSE_SEARCH);

// Guides
export const GetGuidesContent = carrying(types.GET_GUIDES_SUCCESS);
export const ToggleFilterList = carrying(types.TOGGLE_FILTER_LIST);
/**
 * Has no payload, whereas `ToggleFilterList` does.
 */
export const FilterList = plain(types.FILTER_LIST);
export const ResetFilterCount = plain(types.SET_RESET);
export const OpenFeedback = plain(types.OPEN_FEEDBACK);
export const CloseFeedback = plain(types.CLOSE_FEEDBACK);
