/*
 * Mutation that deletes the account and returns only whether it succeeded.
 */
import { graphql } from '@/services/graphql/graphql';

export const DELETE_ACCOUNT = graphql(`
  mutation deleteAccount($input: DeleteAccountInput!) {
    deleteAccount(input: $input) {
      success
    }
  }
`);
