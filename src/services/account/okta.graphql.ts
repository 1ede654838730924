import { graphql } from '../graphql/graphql';
import { REGISTERED_INSTALL } from '../registration/registration.graphql';

export const REGISTER_FOR_OKTA = graphql(`
  mutation registerForOkta($input: RegisterForOktaInput!) {
    registerForOkta(input: $input) {
      oktaId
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
  REGISTERED_INSTALL,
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
  REGISTERED_INSTALL,
  SIGNED_IN_USER,
);
