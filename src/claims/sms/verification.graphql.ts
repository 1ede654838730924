/*
 * Holds the two mutations of the verification; both ask only for `success`, the one field their
 * callers look at.
 */
import { graphql } from '@/services/graphql/graphql';

export const sendCodeMutation = graphql(`
  mutation SendVerificationCode($input: SendVerificationCodeInput!) {
    sendVerificationCode(input: $input) {
      success
    }
  }
`);

export const verifyCodeMutation = graphql(`
  mutation CheckVerificationCode($input: CheckVerificationCodeInput!) {
    checkVerificationCode(input: $input) {
      success
    }
  }
`);
