/*
 * Builds a script that puts the user's tokens into a page's local storage, in the shape that
 * formatTokens makes from the two tokens and their decoded claims.
 */
import { jwtDecode } from 'jwt-decode';
import { getAccessToken, getIdToken, refreshTokens } from '../okta';

interface Claims {
  iss: string;
  exp: number;
  ver: string | number;
  scp: string[];
  cid: string;
}

/** The user's tokens as the identity provider's web library keeps them. */
export function formatTokens(accessToken: string, idToken: string) {
  const access = jwtDecode<Claims>(accessToken);
  const id = jwtDecode<Claims>(idToken);
  // An issuer that already contains 'oauth2' is kept. A bare `host` becomes `host/oauth2`, and
  // with `ver` 1 the authorize address is `host/oauth2/v1/authorize`.
  const server = access.iss.includes('oauth2') ? access.iss : `${access.iss}/oauth2`;
  const authorizeUrl = `${server}/v${id.ver}/authorize`;
  return {
    access_token: {
      accessToken,
      claims: access,
      expiresAt: access.exp,
      tokenType: 'Bearer',
      scopes: access.scp,
      authorizeUrl,
      userinfoUrl: `${server}/v${id.ver}/userinfo`,
    },
    id_token: {
      idToken,
      claims: id,
      expiresAt: id.exp,
      scopes: access.scp,
      authorizeUrl,
      issuer: id.iss,
      clientId: access.cid,
    },
  };
}

async function getInjectableSsoToken(): Promise<string> {
  // The refresh comes before the reads, so that the page gets the renewed tokens.
  await refreshTokens();
  const { access_token } = await getAccessToken();
  const { id_token } = await getIdToken();
  return JSON.stringify(formatTokens(access_token, id_token));
}

/** A script that signs the user on to the page in which it runs. */
export async function getInjectableSsoJS(): Promise<string> {
  // The token text is already JSON. The second stringify makes it a quoted and escaped script
  // literal, so that storage receives a string and not an object.
  return `window.localStorage.setItem('okta-token-storage', ${JSON.stringify(await getInjectableSsoToken())});`;
}
