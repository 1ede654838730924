/*
 * Declares the mutations that create, reject and accept an offer. Each asks only for the fields
 * its caller reads, so a new field has to be added here before it can be used.
 */
import { graphql } from '@/services/graphql/graphql';

export const createTradeInOffer = graphql(`
  mutation createOffer($input: CreateOfferInput!) {
    createOffer(input: $input) {
      offerNumber
      offerTradeInValue
      daysToReturn
    }
  }
`);

export const rejectTradeInOffer = graphql(`
  mutation rejectOffer($input: RejectOfferInput!) {
    rejectOffer(input: $input) {
      success
    }
  }
`);

export const acceptTradeInOffer = graphql(`
  mutation acceptOffer($input: AcceptOfferInput!) {
    acceptOffer(input: $input) {
      success
      returnDate
      referenceNumber
    }
  }
`);
