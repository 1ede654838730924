/*
 * Tracks which buttons, forms and sheets are on show, and the error of each device form. Showing a
 * device form clears its error in the same step, so an earlier failure doesn't appear in it again;
 * hiding leaves the error alone.
 */
import type { ErrorState, InventoryDevice } from '../records';
import { makeReducer } from './makeReducer';

const noError: ErrorState = { error: false };

export const deviceDetailsReducer = makeReducer(
  {
    showAddDeviceButton: true,
    showDeviceDetailsForm: false,
    deviceDetailsFormError: noError,
    showMobileDeviceDetailsForm: false,
    mobileDeviceDetailsFormError: noError,
    showQB3TechSupportModal: false,
  },
  {
    SHOW_ADD_DEVICE_BUTTON: { showAddDeviceButton: true },
    HIDE_ADD_DEVICE_BUTTON: { showAddDeviceButton: false },
    SHOW_DEVICE_DETAILS_FORM: { showDeviceDetailsForm: true, deviceDetailsFormError: noError },
    HIDE_DEVICE_DETAILS_FORM: { showDeviceDetailsForm: false },
    // The error is replaced as a whole, so one without a message drops the old message, unlike in
    // the general error.
    SET_DEVICE_DETAILS_FORM_ERROR_STATE: (error) => ({ deviceDetailsFormError: error }),
    SHOW_MOBILE_DEVICE_DETAILS_FORM: {
      showMobileDeviceDetailsForm: true,
      mobileDeviceDetailsFormError: noError,
    },
    HIDE_MOBILE_DEVICE_DETAILS_FORM: { showMobileDeviceDetailsForm: false },
    SET_MOBILE_DEVICE_DETAILS_FORM_ERROR_STATE: (error) => ({ mobileDeviceDetailsFormError: error }),
    SHOW_QB3_TECH_SUPPORT_MODAL: { showQB3TechSupportModal: true },
    HIDE_QB3_TECH_SUPPORT_MODAL: { showQB3TechSupportModal: false },
  },
);

/**
 * Serves as the default and as the closed state, so closing also lets go of the device.
 */
const closedForm = { formOpen: false, device: null };

export const deviceFormReducer = makeReducer<{ formOpen: boolean; device: InventoryDevice | null }>(
  closedForm,
  {
    OPEN_FORM_NEW_ITEM: { formOpen: true, device: null },
    // Holds the device as it was sent; later changes to the device list don't reach the open form.
    OPEN_FORM_EDIT_ITEM: (device) => ({ formOpen: true, device }),
    CLOSE_FORM: closedForm,
  },
);

export const searchContentReducer = makeReducer(
  { isSearchOpened: false },
  { OPEN_SEARCH: { isSearchOpened: true }, CLOSE_SEARCH: { isSearchOpened: false } },
);
