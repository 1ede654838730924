/*
 * Supplies an access token, refreshed where the stored one won't do, and wraps it into a request's
 * header.
 */
import { jwtDecode } from 'jwt-decode';
import { ignore } from '@/services/helpers/ignore';
import { getAccessToken, refreshTokens } from '@/services/okta';

async function unexpiredToken(): Promise<string | undefined> {
  const { access_token } = await getAccessToken();
  const { exp } = jwtDecode(access_token);
  // `exp` is in seconds and `Date.now()` in milliseconds, hence the division. A token without
  // `exp` counts as unexpired.
  return exp && exp < Date.now() / 1000 ? undefined : access_token;
}

/** The stored token; a new one where that is missing, expired or unreadable. */
export async function getOrRefreshAccessToken(): Promise<string> {
  return (await unexpiredToken().catch(ignore)) ?? (await refreshTokens()).access_token;
}

export const authorization = async () => ({ authorization: `Bearer ${await getOrRefreshAccessToken()}` });
