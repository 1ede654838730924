import { graphql } from '../graphql/graphql';

export const REGISTER = graphql(`
  mutation registerUser($userInfo: UserInfo!) {
    registerUser(input: { userInfo: $userInfo }) {
      user {
        id
        email
        legacyIntercomIdentifier
      }
      userTokenResponse {
        accessToken
        refreshToken
      }
    }
  }
`);

export const LOG_IN = graphql(`
  mutation signInToUser($userInfo: UserInfo!) {
    signInToUser(input: { userInfo: $userInfo }) {
      user {
        id
        email
        legacyIntercomIdentifier
        emailVerified
        whitelisted
      }
      userTokenResponse {
        accessToken
        refreshToken
      }
    }
  }
`);

export const UPDATE_CUSTOMER_INFO = graphql(`
  mutation updateCustomerInfo($input: UpdateCustomerInfoInput!) {
    updateCustomerInfo(input: $input) {
      success
    }
  }
`);

export const signout = graphql(`
  mutation signout($input: SignoutInput!) {
    signout(input: $input) {
      success
    }
  }
`);

export const checkForOktaAccount = graphql(`
  query checkForOktaAccount($appBrandingKey: String!, $email: String, $lineNumber: String) {
    checkForOktaAccount(appBrandingKey: $appBrandingKey, email: $email, lineNumber: $lineNumber) {
      result
    }
  }
`);

export const customerContactInfoQuery = graphql(`
  query customerContactInfo($customerToken: String!) {
    customerContactInfo(customerToken: $customerToken) {
      contactInfo
    }
  }
`);
