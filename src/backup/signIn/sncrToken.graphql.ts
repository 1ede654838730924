/*
 * Holds the GraphQL mutation that creates a token from an empty input.
 */
import { graphql } from '@/services/graphql/graphql';

export const CREATE_SNCR_TOKEN = graphql(`
  mutation createSncrToken {
    createSncrToken(input: {}) {
      token
    }
  }
`);
