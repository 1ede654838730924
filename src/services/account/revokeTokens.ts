import { ApolloClient, InMemoryCache } from '@apollo/client';
import { clientPromise } from '../client/client';
import { versionHeader } from '../client/links/authLink';
import { httpLink } from '../client/links/httpLink';
import {
  SPEED_CHECK_SECURE_STOTAGE_LOCATION,
  SPEED_CHECK_TOKEN_KEYS,
} from '../client/links/speedCheckAccessTokenLink';
import { deleteUserIdentification } from '../consent/userIdentification';
import { ignore } from '../helpers/ignore';
import { withTimeLimit } from '../helpers/withTimeLimit';
import {
  clearTokens,
  createOktaConfig,
  getAccessToken,
  getIdToken,
  revokeAccessToken,
  revokeIdToken,
  revokeRefreshToken,
} from '../okta';
import { getSecureToken } from '../registration/secureTokens';
import { SecureKeyValueStorage } from '../storage/secureKeyValueStorage';
import { signout } from './accounts.graphql';
import { clearYorvaneCustomerInfoCache } from './customerInfo';

const providerSteps = [
  async () => (await getAccessToken())?.access_token && revokeAccessToken(),
  async () => (await getIdToken())?.id_token && revokeIdToken(),
  revokeRefreshToken,
];

/**
 * Ends the signed-in state at the gateway and at the identity provider. Call it while the install is still
 * registered. What can't be reached is skipped; this phone forgets the tokens in any case, and the contact data of
 * a sign-up that was under way.
 */
export async function revokeTokens(): Promise<void> {
  await revokeAtServers(async () => signOutWith(await clientPromise));
  await forgetTokens();
}

/** The same at a start that finds a sign-out begun: there is no registration, but its token may be left. */
export async function revokeLeftTokens(): Promise<void> {
  await createOktaConfig();
  await revokeAtServers(async () => {
    const token = await getSecureToken('APP_ACCESS_TOKEN');
    const client = new ApolloClient({ cache: new InMemoryCache(), link: httpLink });
    if (token) await signOutWith(client, { ...versionHeader, authorization: `Bearer ${token}` });
  });
  await forgetTokens();
}

/** Forgets what secure storage holds of the user, beside the gateway's tokens. */
export async function forgetTokens(): Promise<void> {
  await Promise.all([
    withTimeLimit(clearTokens()),
    clearYorvaneCustomerInfoCache(),
    deleteUserIdentification(),
    SecureKeyValueStorage.removeObject(SPEED_CHECK_TOKEN_KEYS, SPEED_CHECK_SECURE_STOTAGE_LOCATION),
  ]);
}

const signOutWith = (client: ApolloClient, headers?: Record<string, string>) =>
  client.mutate({
    mutation: signout,
    variables: { input: {} },
    context: { realm: 'appInstall', headers },
    fetchPolicy: 'no-cache',
  });

/** Nobody waits long for a server that doesn't answer. */
async function revokeAtServers(signOutAtGateway: () => Promise<unknown>): Promise<void> {
  let isLate = false;
  const revoke = async () => {
    // A late step would end the tokens of whoever has signed in since.
    for (const step of [signOutAtGateway, ...providerSteps]) if (!isLate) await step().catch(ignore);
  };
  await withTimeLimit(revoke());
  isLate = true;
}
