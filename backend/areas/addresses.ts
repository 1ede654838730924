/*
 * Suggests addresses while a customer types and turns the chosen suggestion into a full address,
 * from the seeded list. Both queries read the customer token just for its check, as the result
 * isn't used.
 */
import type { Resolvers } from '../core/context.ts';
import { readCustomerToken } from '../core/customerTokens.ts';
import { addresses as known } from '../seed.ts';

/**
 * Ids follow the position in the seed, from `place-1` on, so reordering the seed gives an address
 * another id.
 */
const places = known.map((address, index) => ({ placeId: `place-${index + 1}`, address }));

export const addresses: Resolvers = {
  Query: {
    addressAutocomplete(_, { customerToken, searchString }, { tokens }) {
      readCustomerToken(customerToken, tokens);
      // A blank search matches all addresses that have a first line.
      const wanted = searchString.trim().toLowerCase();
      return places
        .filter(({ address }) => address.address1?.toLowerCase().includes(wanted))
        .map(({ placeId, address }) => {
          const secondaryText = `${address.city}, ${address.state} ${address.zip}`;
          return {
            placeId,
            addressInfo: { primaryText: address.address1, secondaryText },
            description: `${address.address1}, ${secondaryText}`,
          };
        });
    },
    addressLookup(_, { customerToken, placeId }, { tokens }) {
      readCustomerToken(customerToken, tokens);
      return places.find((place) => place.placeId === placeId)?.address ?? null;
    },
  },
};
