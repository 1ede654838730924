/*
 * Declares the mutation that submits a paperless choice and reads back success.
 */
import { graphql } from '@/services/graphql/graphql';

export const MISKEL_CONSENT = graphql(`
  mutation MiseklEconsent($input: MiskelEconsentInput!) {
    submitConsent(input: $input) {
      success
    }
  }
`);
