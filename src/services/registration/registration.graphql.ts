/*
 * Holds the mutations that make the gateway create an install or a device identity. The two that
 * create an install share one fragment, so their answers have the same shape and one function can
 * turn either into a store action. A field added to that fragment has to be added to the
 * AppInstallResponse type as well before the code can use it.
 */
import { graphql } from '../graphql/graphql';

/** What every registration answers about the install. */
export const REGISTERED_INSTALL = graphql(`
  fragment registeredInstall on AppInstall {
    id
    appBranding {
      name
      key
    }
    consumerDevice {
      buildType {
        friendlyModelName
      }
      lineNumber
    }
    featureSet {
      id
      key
      name
    }
  }
`);

/**
 * Both legacy inputs are optional because a phone fills at most the one of its platform. The
 * answer's legacyDeviceAttributes become sdkInfo when both values are there.
 */
export const CREATE_APP_INSTALL = graphql(
  `
  mutation createAppInstall(
    $hardwareInfo: HardwareInfo!
    $appBrandingKey: String
    $legacyIosAttributes: LegacyIosAttributes
    $legacyAndroidAttributes: LegacyAndroidAttributes
    $analyticsId: String
    $consents: CreateAppInstallConsents
    $pushToken: String
  ) {
    createAppInstall(
      input: {
        hardwareInfo: $hardwareInfo
        appBrandingKey: $appBrandingKey
        legacyIosAttributes: $legacyIosAttributes
        legacyAndroidAttributes: $legacyAndroidAttributes
        analyticsId: $analyticsId
        consents: $consents
        pushToken: $pushToken
      }
    ) {
      appInstall {
        ...registeredInstall
      }
      appTokenResponse {
        accessToken
        refreshToken
      }
      legacyDeviceAttributes {
        legacyApiKey
        legacyDeviceId
      }
    }
  }
`,
  REGISTERED_INSTALL,
);

/**
 * The tenant id is the one legacy value that must be present. The answer has no device attributes,
 * since the caller already holds the key and device id that it sends.
 */
export const CREATE_QB2_UPGRADE = graphql(
  `
  mutation createQb2Upgrade(
    $hardwareInfo: HardwareInfo!
    $legacyTenantId: Int!
    $analyticsId: String
    $apiKey: String
    $consents: CreateAppInstallConsents
    $legacyDeviceId: Int
    $pushToken: String
  ) {
    createQb2Upgrade(
      input: {
        hardwareInfo: $hardwareInfo
        legacyTenantId: $legacyTenantId
        analyticsId: $analyticsId
        apiKey: $apiKey
        consents: $consents
        legacyDeviceId: $legacyDeviceId
        pushToken: $pushToken
      }
    ) {
      appInstall {
        ...registeredInstall
      }
      appTokenResponse {
        accessToken
        refreshToken
      }
    }
  }
`,
  REGISTERED_INSTALL,
);

/**
 * Asks for a device identity alone: no install and no tokens come back, so the result can't be
 * used to register the phone.
 */
export const CREATE_LEGACY_DEVICE_MUTATION = graphql(`
  mutation createLegacyDevice(
    $legacyIosAttributes: LegacyIosAttributes
    $legacyAndroidAttributes: LegacyAndroidAttributes
  ) {
    createLegacyDevice(
      input: {
        legacyIosAttributes: $legacyIosAttributes
        legacyAndroidAttributes: $legacyAndroidAttributes
      }
    ) {
      legacyDeviceAttributes {
        legacyApiKey
        legacyDeviceId
      }
    }
  }
`);
