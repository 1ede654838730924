import type { ApolloClient } from '@apollo/client';

let resolveClient: (client: ApolloClient) => void;

/**
 * The one client of the main gateway. It resolves once the answers of the last run have been read, and stays
 * pending while the app shows that it couldn't start.
 */
export const clientPromise = new Promise<ApolloClient>((resolve) => {
  resolveClient = resolve;
});

export function provideClient(client: ApolloClient): void {
  resolveClient(client);
}
