import { jwtDecode } from 'jwt-decode';
import { ignore } from '../helpers/ignore';
import { withTimeLimit } from '../helpers/withTimeLimit';
import { getAccessToken, refreshTokens } from '../okta';

async function unexpiredToken(): Promise<string | undefined> {
  const { access_token } = await getAccessToken();
  const { exp } = jwtDecode(access_token);
  return exp && exp < Date.now() / 1000 ? undefined : access_token;
}

const REFRESH_TIME_LIMIT = 30_000;

/** For a screen that waits: the provider's SDK has no time limit of its own. */
export async function refreshAccessToken(): Promise<string> {
  const tokens = await withTimeLimit(refreshTokens(), REFRESH_TIME_LIMIT);
  if (!tokens) throw new Error('The identity provider is silent');
  return tokens.access_token;
}

/** The stored token; a new one where that is missing, expired or unreadable. */
export async function getOrRefreshAccessToken(): Promise<string> {
  return (await unexpiredToken().catch(ignore)) ?? refreshAccessToken();
}
