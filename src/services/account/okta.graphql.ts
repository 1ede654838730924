import { graphql } from '../graphql/graphql';

export const REGISTER_FOR_OKTA = graphql(`
  mutation registerForOkta($input: RegisterForOktaInput!) {
    registerForOkta(input: $input) {
      oktaId
    }
  }
`);

const SIGNED_IN_INSTALL = graphql(`
  fragment signedInInstall on AppInstall {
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

const SIGNED_IN_USER = graphql(`
  fragment signedInUser on User {
    id
    email
    legacyIntercomIdentifier
    emailVerified
    whitelisted
  }
`);

export const REGISTER_FOR_OKTA_AND_SERVER_CORE = graphql(
  `
  mutation registerForOktaAndServerCore($input: RegisterForOktaAndScInput!) {
    registerForOktaAndSc(input: $input) {
      oktaId
      appInstall {
        ...signedInInstall
      }
      appTokenResponse {
        accessToken
        refreshToken
      }
      legacyDeviceAttributes {
        legacyApiKey
        legacyDeviceId
      }
      user {
        ...signedInUser
      }
      userTokenResponse {
        accessToken
        refreshToken
      }
    }
  }
`,
  SIGNED_IN_INSTALL,
  SIGNED_IN_USER,
);

export const REGISTER_OR_SIGN_IN_USING_OKTA = graphql(
  `
  mutation registerOrSignInUsingOkta(
    $hardwareInfo: HardwareInfo!
    $appBrandingKey: String
    $legacyIosAttributes: LegacyIosAttributes
    $legacyAndroidAttributes: LegacyAndroidAttributes
    $analyticsId: String
    $consents: CreateAppInstallConsents
    $pushToken: String
  ) {
    registerOrSignInUsingOkta(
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
        ...signedInInstall
      }
      appTokenResponse {
        accessToken
        refreshToken
      }
      legacyDeviceAttributes {
        legacyApiKey
        legacyDeviceId
      }
      user {
        ...signedInUser
      }
      userTokenResponse {
        accessToken
        refreshToken
      }
    }
  }
`,
  SIGNED_IN_INSTALL,
  SIGNED_IN_USER,
);
