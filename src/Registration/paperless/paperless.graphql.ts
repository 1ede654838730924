import { graphql } from '@/services/graphql/graphql';

export const MISKEL_CONSENT = graphql(`
  mutation MiseklEconsent($input: MiskelEconsentInput!) {
    submitConsent(input: $input) {
      success
    }
  }
`);

export const GET_MISKEL_CONSENT = graphql(`
  query getMiseklEconsent($input: MiskelGetEconsentRequest!) {
    getMiseklEconsent(input: $input) {
      consentDate
      consentLevel
      consented
    }
  }
`);
