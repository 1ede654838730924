import type { CustomerAddress } from '@/config/customer';
import type { addressAutocompleteQuery } from '@/config/gatewayTypes';
import { clientPromise } from '@/services/client/client';
import { addressAutocomplete, addressLookup } from './address.graphql';

type Suggested = NonNullable<addressAutocompleteQuery['addressAutocomplete']>[number];

export type AddressSuggestion = Suggested & {
  placeId: string;
  addressInfo: { primaryText: string };
};

const canBeChosen = (suggested: Suggested): suggested is AddressSuggestion =>
  !!suggested.placeId && !!suggested.addressInfo?.primaryText;

/** The cache is stored in the clear, and would name an answer by the customer token. */
const fetchPolicy = 'no-cache';

/** Addresses that begin as the text does; nothing when they can't be had. */
export async function addressAutocompleteSearch(
  searchString: string,
  customerToken: string,
): Promise<AddressSuggestion[] | undefined> {
  try {
    const client = await clientPromise;
    const variables = { customerToken, searchString, sessionToken: '' };
    const { data } = await client.query({ query: addressAutocomplete, variables, fetchPolicy });
    return data?.addressAutocomplete?.filter(canBeChosen);
  } catch {
    return undefined;
  }
}

/** The whole address of a suggestion; nothing when it can't be had. */
export async function addressLookupByPlaceId(
  placeId: string,
  customerToken: string,
): Promise<CustomerAddress | undefined> {
  try {
    const client = await clientPromise;
    const variables = { customerToken, placeId, sessionToken: '' };
    const { data } = await client.query({ query: addressLookup, variables, fetchPolicy });
    return data?.addressLookup ?? undefined;
  } catch {
    return undefined;
  }
}
