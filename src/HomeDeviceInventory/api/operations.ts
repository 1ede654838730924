/*
 * Turns the GraphQL documents into plain async functions that take an input and the user's data.
 * Each one pairs a document with the field its answer arrives in and with a reader that converts
 * that field to the app's own records. Errors from the server or the connection are thrown, not
 * returned as null.
 */
import type { TypedDocumentNode } from '@apollo/client';
import type { InventoryUserData } from '../records';
import { GraphqlClient } from './GraphqlClient';
import * as documents from './inventory.graphql';
import { deviceOf, devicesOf, deviceTypesOf, inventoryOf, receiptOf } from './readAnswers';

export type { CreateDeviceInput } from './generated';

/** Resolves with null where the server answers nothing, which callers take as a failure. */
const operation =
  <Data, Input, Field extends keyof Data, Answer>(
    document: TypedDocumentNode<Data, { input: Input }>,
    field: Field,
    read: (sent: NonNullable<Data[Field]>) => Answer,
  ) =>
  async (input: Input, userData: InventoryUserData): Promise<Answer | null> => {
    // A client is made for each call, so the server address always comes from the user data passed
    // in.
    const sent = (await GraphqlClient(userData).request(document, { input }))?.[field];
    // The reader may also return null, as `deviceOf` does for a device without an id. An empty
    // list is an answer: it gives `[]`, not null.
    return sent == null ? null : read(sent);
  };

export const createOrGetInventory = operation(
  documents.CREATE_OR_GET_INVENTORY,
  'createOrGetInventory',
  inventoryOf,
);
export const getDeviceTypes = operation(documents.DEVICE_TYPES, 'deviceTypes', deviceTypesOf);
export const getAllDevices = operation(documents.DEVICES, 'devices', devicesOf);
export const createDevice = operation(documents.CREATE_DEVICE, 'createDevice', deviceOf);
export const updateDevice = operation(documents.UPDATE_DEVICE, 'updateDevice', deviceOf);
export const uploadDeviceReceipt = operation(
  documents.UPLOAD_DEVICE_RECEIPT,
  'uploadDeviceReceipt',
  deviceOf,
);
export const getDeviceReciept = operation(documents.DEVICE_RECEIPT, 'deviceReceipt', receiptOf);
export const sendInAppDiagnosticInvite = operation(
  documents.SEND_IN_APP_DIAGNOSTIC_INVITE,
  'sendInAppDiagnosticInvite',
  deviceOf,
);

/** Resolves with the id of the deleted device. */
export const deleteDevice = operation(documents.DELETE_DEVICE, 'deleteDevice', ({ id }) => id);
