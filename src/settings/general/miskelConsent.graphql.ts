/*
 * Holds the query for the consent on file, its level and its date.
 */
import { graphql } from '@/services/graphql/graphql';

export const GET_MISKEL_CONSENT = graphql(`
  query getMiseklEconsent($input: MiskelGetEconsentRequest!) {
    getMiseklEconsent(input: $input) {
      consentDate
      consentLevel
      consented
    }
  }
`);
