/*
 * Keeps the lists of home devices and enrolled devices, each with the status of the requests that
 * change it. Loading and error actions touch a status alone, so the old list stays on show during
 * a reload and after a failure. Successes build a new list and set the status in one step, so no
 * reader sees one without the other.
 */
import type { InventoryDevice, Status } from '../records';
import { makeReducer } from './makeReducer';

type Devices = readonly InventoryDevice[];

/**
 * Puts the changed device in the place of the old one, as a whole and not field by field. If its
 * id isn't in the list, nothing is added.
 */
const replacing = (devices: Devices, changed: InventoryDevice) =>
  devices.map((device) => (device.id === changed.id ? changed : device));

/**
 * An id that is already gone leaves the same devices, in a new array.
 */
const without = (devices: Devices, id: number) => devices.filter((device) => device.id !== id);

interface DeviceState {
  devices: Devices;
  getDevicesStatus: Status | null;
  editDeviceStatus: Status | null;
  deleteDeviceStatus: Status | null;
  uploadDeviceReceiptStatus: Status | null;
}

export const deviceReducer = makeReducer<DeviceState>(
  {
    devices: [],
    getDevicesStatus: null,
    editDeviceStatus: null,
    deleteDeviceStatus: null,
    uploadDeviceReceiptStatus: null,
  },
  {
    GET_DEVICES_LOADING: { getDevicesStatus: 'LOADING' },
    GET_DEVICES_SUCCESS: (devices) => ({ devices, getDevicesStatus: 'SUCCESS' }),
    GET_DEVICES_ERROR: { getDevicesStatus: 'ERROR' },
    // The device goes to the end with no check of its id, so a new device must be announced once.
    // There is no status for adding.
    ADD_DEVICE_SUCCESS: (device, { devices }) => ({ devices: [...devices, device] }),
    LOADING_EDIT_DEVICE: { editDeviceStatus: 'LOADING' },
    EDIT_DEVICE_SUCCESS: (device, { devices }) => ({
      devices: replacing(devices, device),
      editDeviceStatus: 'SUCCESS',
    }),
    EDIT_DEVICE_ERROR: { editDeviceStatus: 'ERROR' },
    DELETE_HOME_DEVICE_LOADING: { deleteDeviceStatus: 'LOADING' },
    DELETE_HOME_DEVICE_SUCCESS: (id, { devices }) => ({
      devices: without(devices, id),
      deleteDeviceStatus: 'SUCCESS',
    }),
    DELETE_HOME_DEVICE_ERROR: { deleteDeviceStatus: 'ERROR' },
    UPLOAD_DEVICE_RECEIPT_LOADING: { uploadDeviceReceiptStatus: 'LOADING' },
    UPLOAD_DEVICE_RECEIPT_SUCCESS: (device, { devices }) => ({
      devices: replacing(devices, device),
      uploadDeviceReceiptStatus: 'SUCCESS',
    }),
    UPLOAD_DEVICE_RECEIPT_ERROR: { uploadDeviceReceiptStatus: 'ERROR' },
  },
);

interface EnrolledDeviceState {
  mobileDevices: Devices;
  /** Of the last renaming or removal. */
  updateMobileDeviceStatus: Status | null;
  /**
   * Stays null until a device is enrolled, and then outlives list reloads and removals.
   */
  lastDeviceAdded: InventoryDevice | null;
  /** "LOADING" until a list has come, also after a failure. */
  gezUvozavDeviceStatus: Status;
}

export const enrolledDeviceReducer = makeReducer<EnrolledDeviceState>(
  {
    mobileDevices: [],
    updateMobileDeviceStatus: null,
    lastDeviceAdded: null,
    gezUvozavDeviceStatus: 'LOADING',
  },
  {
    GET_MOBILE_DEVICES_SUCCESS: (mobileDevices) => ({ mobileDevices, gezUvozavDeviceStatus: 'SUCCESS' }),
    ADD_MOBILE_DEVICE_SUCCESS: (device, { mobileDevices }) => ({
      mobileDevices: [...mobileDevices, device],
      lastDeviceAdded: device,
    }),
    // Unlike an enrolment, an invitation leaves `lastDeviceAdded` as it was.
    SEND_IN_APP_DIAGNOSTIC_INVITE_SUCCESS: (device, { mobileDevices }) => ({
      mobileDevices: [...mobileDevices, device],
    }),
    UPDATE_MOBILE_DEVICE_LOADING: { updateMobileDeviceStatus: 'LOADING' },
    UPDATE_MOBILE_DEVICE_SUCCESS: (device, { mobileDevices }) => ({
      mobileDevices: replacing(mobileDevices, device),
      updateMobileDeviceStatus: 'SUCCESS',
    }),
    UPDATE_MOBILE_DEVICE_ERROR: { updateMobileDeviceStatus: 'ERROR' },
    DELETE_MOBILE_DEVICE_LOADING: { updateMobileDeviceStatus: 'LOADING' },
    // The payload is the bare id, as the device itself no longer exists.
    DELETE_MOBILE_DEVICE_SUCCESS: (id, { mobileDevices }) => ({
      mobileDevices: without(mobileDevices, id),
      updateMobileDeviceStatus: 'SUCCESS',
    }),
    DELETE_MOBILE_DEVICE_ERROR: { updateMobileDeviceStatus: 'ERROR' },
  },
);
