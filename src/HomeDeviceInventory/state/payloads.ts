/*
 * Ties each action type of the inventory to the type of its payload, so that reducers and tasks
 * agree on both at compile time. makeReducer accepts these keys alone in its tables and types each
 * handler's payload by them. A payload of `undefined` marks a bare signal. Requests and their
 * outcomes are separate entries: GET_DEVICES asks, and its _LOADING, _SUCCESS and _ERROR types
 * tell the state how it goes.
 */
import type { ContentItem } from '@/config/contentItem';
import type {
  CreateDeviceInput,
  SendInAppDiagnosticInviteInput,
  UpdateDeviceInput,
  UploadDeviceReceiptInput,
} from '../api/generated';
import type {
  ErrorState,
  InventoryCategory,
  InventoryDevice,
  InventoryDeviceType,
  InventoryRecord,
  InventorySummary,
  InventoryUserData,
} from '../records';

/**
 * Either may be absent, and the user data then hold undefined for its id.
 */
export interface Inventories {
  mobileInventory?: InventoryRecord;
  gadgetInventory?: InventoryRecord;
}

/** The requests that load beside the home devices, and have no status of their own. */
export type SideLoad = 'GET_CATEGORIES' | 'GET_DEVICE_TYPES' | 'GET_MOBILE_DEVICES';

/**
 * For removals asked for on a device's own screen. DELETE_DEVICE carries the id alone and closes
 * no screen.
 */
export interface Removal {
  id: number;
  inventoryId?: number;
  /** Of the screen that asks; it closes once the device is gone. */
  navigation: { goBack(): void; isFocused(): boolean };
}

/** Every action of the inventory, with what it carries. */
export interface Payloads {
  // Start-up
  GET_INITIAL_SETTINGS: InventoryUserData;
  GET_INITIAL_SETTINGS_LOADING: undefined;
  GET_INITIAL_SETTINGS_SUCCESS: undefined;
  GET_INITIAL_SETTINGS_ERROR: undefined;
  /**
   * Must be complete, as it replaces the whole slice: inventory ids that it lacks are lost.
   */
  SAVE_USER_DATA: InventoryUserData;
  CREATE_OR_GET_INVENTORY: undefined;
  CREATE_OR_GET_INVENTORIES_SUCCESS: Inventories;
  RELOAD_DATA: undefined;
  /**
   * Partial because each load reports for itself; the reducer merges the entries.
   */
  SET_LOAD_FAILED: Partial<Record<SideLoad, boolean>>;
  SET_LOADING: boolean;
  /**
   * Leaving out `message` keeps the old one, while an explicit undefined clears it.
   */
  SET_ERROR_STATE: ErrorState;

  // What the plan covers
  GET_SUMMARY: undefined;
  GET_SUMMARY_SUCCESS: InventorySummary;
  GET_CATEGORIES: undefined;
  GET_CATEGORIES_SUCCESS: readonly InventoryCategory[];
  GET_DEVICE_TYPES: undefined;
  /**
   * Null means that no list came, and the reducer keeps the one it has.
   */
  GET_DEVICE_TYPES_SUCCESS: readonly InventoryDeviceType[] | null;
  GET_MOBILE_TYPES_SUCCESS: readonly InventoryDeviceType[] | null;

  // Home devices
  GET_DEVICES: undefined;
  GET_DEVICES_LOADING: undefined;
  GET_DEVICES_SUCCESS: readonly InventoryDevice[];
  GET_DEVICES_ERROR: undefined;
  ADD_DEVICE: { device: CreateDeviceInput; quickAdd: true };
  ADD_DEVICE_SUCCESS: InventoryDevice;
  EDIT_DEVICE: { device: UpdateDeviceInput };
  /**
   * The word order differs from the other loading types, and the reducer matches this exact
   * string.
   */
  LOADING_EDIT_DEVICE: undefined;
  EDIT_DEVICE_SUCCESS: InventoryDevice;
  EDIT_DEVICE_ERROR: undefined;
  DELETE_DEVICE: { id: number };
  DELETE_HOME_DEVICE: Removal;
  DELETE_HOME_DEVICE_LOADING: undefined;
  DELETE_HOME_DEVICE_SUCCESS: number;
  DELETE_HOME_DEVICE_ERROR: undefined;
  UPLOAD_DEVICE_RECEIPT: UploadDeviceReceiptInput;
  UPLOAD_DEVICE_RECEIPT_LOADING: undefined;
  UPLOAD_DEVICE_RECEIPT_SUCCESS: InventoryDevice;
  UPLOAD_DEVICE_RECEIPT_ERROR: undefined;

  // Enrolled devices
  GET_MOBILE_DEVICES: undefined;
  GET_MOBILE_DEVICES_SUCCESS: readonly InventoryDevice[];
  ADD_MOBILE_DEVICE: CreateDeviceInput;
  ADD_MOBILE_DEVICE_SUCCESS: InventoryDevice;
  UPDATE_MOBILE_DEVICE: UpdateDeviceInput;
  UPDATE_MOBILE_DEVICE_LOADING: undefined;
  UPDATE_MOBILE_DEVICE_SUCCESS: InventoryDevice;
  UPDATE_MOBILE_DEVICE_ERROR: undefined;
  DELETE_MOBILE_DEVICE: Removal;
  DELETE_MOBILE_DEVICE_LOADING: undefined;
  DELETE_MOBILE_DEVICE_SUCCESS: number;
  DELETE_MOBILE_DEVICE_ERROR: undefined;
  SEND_IN_APP_DIAGNOSTIC_INVITE: SendInAppDiagnosticInviteInput;
  SEND_IN_APP_DIAGNOSTIC_INVITE_SUCCESS: InventoryDevice;

  // Forms and sheets
  SHOW_ADD_DEVICE_BUTTON: undefined;
  HIDE_ADD_DEVICE_BUTTON: undefined;
  SHOW_DEVICE_DETAILS_FORM: undefined;
  HIDE_DEVICE_DETAILS_FORM: undefined;
  /**
   * Lives beside the general error, and is reset when the form is shown again.
   */
  SET_DEVICE_DETAILS_FORM_ERROR_STATE: ErrorState;
  SHOW_MOBILE_DEVICE_DETAILS_FORM: undefined;
  HIDE_MOBILE_DEVICE_DETAILS_FORM: undefined;
  SET_MOBILE_DEVICE_DETAILS_FORM_ERROR_STATE: ErrorState;
  SHOW_QB3_TECH_SUPPORT_MODAL: undefined;
  HIDE_QB3_TECH_SUPPORT_MODAL: undefined;
  OPEN_FORM_NEW_ITEM: string;
  OPEN_FORM_EDIT_ITEM: InventoryDevice;
  CLOSE_FORM: undefined;
  OPEN_SEARCH: undefined;
  CLOSE_SEARCH: undefined;

  // Guides
  GET_GUIDES_SUCCESS: readonly ContentItem[];
  /**
   * One sub-category: the first sending chooses it, the next one drops it.
   */
  TOGGLE_FILTER_LIST: string;
  /**
   * Carries nothing, because the reducer filters by the choice already in the state.
   */
  FILTER_LIST: undefined;
  SET_RESET: undefined;
  OPEN_FEEDBACK: undefined;
  CLOSE_FEEDBACK: undefined;
}

/**
 * Meant for one type at a time: given a union, it would no longer tie each payload to its own
 * type.
 */
export type InventoryAction<Type extends keyof Payloads> = { type: Type; payload: Payloads[Type] };

/**
 * The reply sits beside the payload, so reducers made by makeReducer, which read only type and
 * payload, don't see it.
 */
export type AddMobileDeviceAction = InventoryAction<'ADD_MOBILE_DEVICE'> & {
  /** Tells a sender that waits what has become of the device. */
  reply?: { resolve: (device: InventoryDevice) => void; reject: (reason: unknown) => void };
};
