/*
 * Declares the requests of a password reset in the order in which they are used: ask for a code,
 * check it, save the new password.
 */
import { graphql } from '@/services/graphql/graphql';

export const START_PASSWORD_RESET = graphql(`
  mutation startPasswordReset($email: String!, $appBrandingKey: String!) {
    startPasswordReset(input: { email: $email, appBrandingKey: $appBrandingKey }) {
      success
    }
  }
`);

export const CHECK_CODE = graphql(`
  mutation checkCode($email: String!, $code: String!) {
    checkPasswordResetCode(input: { email: $email, code: $code }) {
      success
    }
  }
`);

/**
 * Takes the code once more, since nothing else in the input ties it to the earlier check.
 */
export const RESET_PASSWORD = graphql(`
  mutation resetPassword($email: String!, $code: String!, $newPassword: String!) {
    resetPassword(input: { email: $email, code: $code, newPassword: $newPassword }) {
      success
    }
  }
`);
