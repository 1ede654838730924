import { ApolloClient, InMemoryCache } from '@apollo/client';
import { gatewayLink } from './gatewayLink';
import { authLink } from './links/authLink';
import { speedCheckAccessTokenLink } from './links/speedCheckAccessTokenLink';
import possibleTypes from './possibleTypes';
import { typePolicies } from './typePolicies';

/**
 * A client that also carries the speed check's token. Its cache isn't stored: it would
 * overwrite what the main client keeps.
 */
export async function speedCheckClient(): Promise<ApolloClient> {
  return new ApolloClient({
    cache: new InMemoryCache({ possibleTypes, typePolicies }),
    link: gatewayLink(speedCheckAccessTokenLink, authLink),
  });
}
