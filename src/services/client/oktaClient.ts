import { ApolloClient, InMemoryCache } from '@apollo/client';
import { gatewayLink } from './gatewayLink';
import { oktaAuthLink } from './links/oktaAuthLink';

/** A client for the step between the identity provider's sign-in and the gateway's. */
export async function oktaClient(accessToken: string): Promise<ApolloClient> {
  return new ApolloClient({ cache: new InMemoryCache(), link: gatewayLink(oktaAuthLink(accessToken)) });
}
