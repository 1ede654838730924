/*
 * Holds the mutation that refreshes the user's contracts and returns their numbers.
 */
import { graphql } from '@/services/graphql/graphql';

export const REFRESH_AND_FETCH_CAS_CONTRACTS = graphql(`
  mutation refreshAndFetchCasContracts($input: RefreshAndFetchCasContractsInput!) {
    refreshAndFetchCasContracts(input: $input) {
      contracts
    }
  }
`);
