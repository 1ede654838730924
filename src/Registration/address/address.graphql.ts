/*
 * Declares the two address queries, which work as a pair: the first turns typed text into
 * suggestions, and the placeId of one of these is what the second needs to get the separate parts
 * of the address.
 */
import { graphql } from '@/services/graphql/graphql';

export const addressAutocomplete = graphql(`
  query addressAutocomplete($customerToken: String!, $searchString: String!, $sessionToken: String!) {
    addressAutocomplete(
      customerToken: $customerToken
      searchString: $searchString
      sessionToken: $sessionToken
    ) {
      addressInfo {
        primaryText
        secondaryText
      }
      description
      placeId
    }
  }
`);

/**
 * Here sessionToken may be null, unlike in the query above.
 */
export const addressLookup = graphql(`
  query addressLookup($customerToken: String!, $placeId: String!, $sessionToken: String) {
    addressLookup(customerToken: $customerToken, placeId: $placeId, sessionToken: $sessionToken) {
      address1
      address2
      city
      state
      zip
    }
  }
`);
