/*
 * Declares the mutation that sends a consent and asks back only for its success.
 */
import { graphql } from '@/services/graphql/graphql';

export const GDPR_RECONSENT_MUTATION = graphql(`
  mutation reconsent($input: ConsentInput!) {
    consent(input: $input) {
      success
    }
  }
`);
