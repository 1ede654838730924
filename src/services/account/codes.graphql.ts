import { graphql } from '../graphql/graphql';

export const sendMfaCodeMutation = graphql(`
  mutation sendMfaCode($input: SendMfaCodeInput!) {
    sendMfaCode(input: $input) {
      success
    }
  }
`);

export const sendMfaEmailVerificationCode = graphql(`
  mutation sendMfaEmailVerificationCode($input: SendMfaEmailVerificationCodeInput!) {
    sendMfaEmailVerificationCode(input: $input) {
      success
    }
  }
`);

export const checkMfaVerificationCode = graphql(`
  mutation CheckMfaVerificationCode($input: CheckMfaVerificationCodeInput!) {
    checkMfaVerificationCode(input: $input) {
      success
      customerToken
    }
  }
`);
