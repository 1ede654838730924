/*
 * Holds the GraphQL documents for the inventory server: the inventory, device types, devices,
 * receipts and the diagnostic invite. Each operation takes a single variable called `input`, which
 * the code that runs them relies on. Those that return devices share one fragment, passed as a
 * second argument because the text only refers to it by name.
 */
import { graphql } from './graphql';

/** Answers replace a device in its list, so every operation selects all of it. */
const device = graphql(`
  fragment device on Device {
    carrier
    color
    diagnosticStatus
    id
    imei
    inventoryId
    lineNumber
    make
    model
    modelIdentifier
    nickName
    description
    deviceTypeId
    deviceType {
      id
      code
      coverages { hasAccidentalDamage hasMechanicalDamage hasLoss hasTheft }
    }
    catalogSource
    hasReceipt
    storageSize
    createdAt
    updatedAt
  }
`);

export const CREATE_OR_GET_INVENTORY = graphql(`
  mutation createOrGetInventory($input: CreateInventoryInput!) {
    createOrGetInventory(input: $input) {
      id
      dealerCode
      policyCertificateNumber
      program { code appBrandingKey whiteLabeledAppKey policyProvider }
      createdAt
      updatedAt
    }
  }
`);

/**
 * Asks for `name`, which the device type inside the `device` fragment does not; there it is filled
 * with an empty string when read.
 */
export const DEVICE_TYPES = graphql(`
  query deviceTypesCovered($input: DeviceTypeInput!) {
    deviceTypes(input: $input) {
      id
      code
      name
      coverages { hasAccidentalDamage hasMechanicalDamage hasLoss hasTheft }
    }
  }
`);

/**
 * The text itself is the key to the generated types, so even a change of indentation needs a
 * matching key there, or it no longer compiles.
 */
export const DEVICES = graphql(
  `
  query devices($input: DeviceInput!) {
    devices(input: $input) {
      ...device
    }
  }
`,
  device,
);

export const CREATE_DEVICE = graphql(
  `
  mutation createDevice($input: CreateDeviceInput!) {
    createDevice(input: $input) {
      ...device
    }
  }
`,
  device,
);

export const UPDATE_DEVICE = graphql(
  `
  mutation updateDevice($input: UpdateDeviceInput!) {
    updateDevice(input: $input) {
      ...device
    }
  }
`,
  device,
);

/**
 * Only the id comes back, and it becomes the result of `deleteDevice`.
 */
export const DELETE_DEVICE = graphql(`
  mutation deleteDevice($input: DeviceInput!) {
    deleteDevice(input: $input) {
      id
    }
  }
`);

export const UPLOAD_DEVICE_RECEIPT = graphql(
  `
  mutation uploadDeviceReceipt($input: UploadDeviceReceiptInput!) {
    uploadDeviceReceipt(input: $input) {
      ...device
    }
  }
`,
  device,
);

/**
 * The picture is fetched on its own; a device in a list only says `hasReceipt`.
 */
export const DEVICE_RECEIPT = graphql(`
  query deviceReceipt($input: DeviceInput!) {
    deviceReceipt(input: $input) {
      extension
      imageBase64
    }
  }
`);

export const SEND_IN_APP_DIAGNOSTIC_INVITE = graphql(
  `
  mutation sendInAppDiagnosticInvite($input: SendInAppDiagnosticInviteInput!) {
    sendInAppDiagnosticInvite(input: $input) {
      ...device
    }
  }
`,
  device,
);
