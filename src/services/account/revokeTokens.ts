import { clientPromise } from '../client/client';
import {
  SPEED_CHECK_SECURE_STOTAGE_LOCATION,
  SPEED_CHECK_TOKEN_KEYS,
} from '../client/links/speedCheckAccessTokenLink';
import {
  clearTokens,
  getAccessToken,
  getIdToken,
  revokeAccessToken,
  revokeIdToken,
  revokeRefreshToken,
} from '../okta';
import { SecureKeyValueStorage } from '../storage/secureKeyValueStorage';
import { signout } from './accounts.graphql';
import { clearYorvaneCustomerInfoCache } from './customerInfo';

const PATIENCE = 5_000;

const steps = [
  async () => {
    const client = await clientPromise;
    await client.mutate({
      mutation: signout,
      variables: { input: {} },
      context: { realm: 'appInstall' },
      fetchPolicy: 'no-cache',
    });
  },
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
  await revokeAtServers();
  await Promise.all([
    clearTokens(),
    clearYorvaneCustomerInfoCache(),
    SecureKeyValueStorage.removeObject(SPEED_CHECK_TOKEN_KEYS, SPEED_CHECK_SECURE_STOTAGE_LOCATION),
  ]);
}

/** Nobody waits long for a server that doesn't answer. */
const revokeAtServers = () =>
  new Promise<void>((resolve) => {
    let isLate = false;
    const limit = setTimeout(() => {
      isLate = true;
      resolve();
    }, PATIENCE);
    const revoke = async () => {
      // A late step would end the tokens of whoever has signed in since.
      for (const step of steps) if (!isLate) await step().catch(() => undefined);
      clearTimeout(limit);
      resolve();
    };
    void revoke();
  });
