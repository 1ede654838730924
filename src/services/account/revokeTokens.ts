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

/**
 * Ends the signed-in state at the gateway and at the identity provider. Call it while the install is still
 * registered. What can't be reached is skipped; this phone forgets the tokens in any case, and the contact data of
 * a sign-up that was under way.
 */
export async function revokeTokens(): Promise<void> {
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
  for (const step of steps) await step().catch(() => undefined);
  await Promise.all([
    clearTokens(),
    clearYorvaneCustomerInfoCache(),
    SecureKeyValueStorage.removeObject(SPEED_CHECK_TOKEN_KEYS, SPEED_CHECK_SECURE_STOTAGE_LOCATION),
  ]);
}
