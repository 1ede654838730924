import type { TypedDocumentNode } from '@apollo/client';
import type { InventoryUserData } from '../records';
import { GraphqlClient } from './GraphqlClient';
import * as documents from './inventory.graphql';

export type { CreateDeviceInput } from './generated';

/** Resolves with null where the server answers nothing, which callers take as a failure. */
const operation =
  <Data, Input, Field extends keyof Data>(
    document: TypedDocumentNode<Data, { input: Input }>,
    field: Field,
  ) =>
  async (input: Input, userData: InventoryUserData): Promise<NonNullable<Data[Field]> | null> =>
    (await GraphqlClient(userData).request(document, { input }))?.[field] ?? null;

export const createOrGetInventory = operation(documents.CREATE_OR_GET_INVENTORY, 'createOrGetInventory');
export const getDeviceTypes = operation(documents.DEVICE_TYPES, 'deviceTypes');
export const getAllDevices = operation(documents.DEVICES, 'devices');
export const createDevice = operation(documents.CREATE_DEVICE, 'createDevice');
export const updateDevice = operation(documents.UPDATE_DEVICE, 'updateDevice');
export const uploadDeviceReceipt = operation(documents.UPLOAD_DEVICE_RECEIPT, 'uploadDeviceReceipt');
export const getDeviceReciept = operation(documents.DEVICE_RECEIPT, 'deviceReceipt');
export const sendInAppDiagnosticInvite = operation(
  documents.SEND_IN_APP_DIAGNOSTIC_INVITE,
  'sendInAppDiagnosticInvite',
);

const deletion = operation(documents.DELETE_DEVICE, 'deleteDevice');

/** Resolves with the id of the deleted device. */
export const deleteDevice = async (...request: Parameters<typeof deletion>): Promise<number | null> =>
  (await deletion(...request))?.id ?? null;
