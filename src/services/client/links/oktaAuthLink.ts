import { SetContextLink } from '@apollo/client/link/context';
import { tokenGeneration } from '../realmTokens';
import { versionHeader } from './authLink';
import { tokenToSend } from './refreshTokenStressTest';

/** Authorises every request with one access token of the identity provider. */
export const oktaAuthLink = (accessToken: string) =>
  new SetContextLink(({ headers, realm }) => ({
    headers: { ...headers, ...versionHeader, authorization: `Okta ${tokenToSend(accessToken)}` },
    sentUnder: { generation: tokenGeneration(realm) },
  }));
