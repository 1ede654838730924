/*
 * Holds the two mutations of the email verification, which `emailVerification.ts` sends.
 */
import { graphql } from '@/services/graphql/graphql';

export const SEND_EMAIL_VERIFICATION_CODE = graphql(`
  mutation sendEmailVerificationCode($input: SendEmailVerificationCodeInput!) {
    sendEmailVerificationCode(input: $input) {
      success
    }
  }
`);

/**
 * The two flags of the user end up in the store through `verifyCode`.
 */
export const CHECK_EMAIL_VERIFICATION_CODE = graphql(`
  mutation checkEmailVerificationCode($input: CheckEmailVerificationCodeInput!) {
    checkEmailVerificationCode(input: $input) {
      user {
        emailVerified
        whitelisted
      }
    }
  }
`);
