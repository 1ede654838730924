import type { Account } from './core/accounts.ts';
import type { Server } from './core/context.ts';
import { emailCaseOf } from './core/testValues.ts';
import { goodClaims } from './core/tokens.ts';
import { formOf } from './pages/document.ts';

interface Claims {
  realm: string;
  sub: string;
  uid: string;
  exp: number;
}

const hour = 3600;
const month = 30 * 24 * hour;

const refused = (error: string, description: string, status = 400) =>
  Response.json(
    { error, error_description: description },
    { status, headers: { 'cache-control': 'no-store' } },
  );

/** An OpenID Connect provider with password sign-in, token refresh and revocation, below `/oauth2/default`. */
export const identityProvider: Server = async ({ request, path, base, tokens, accounts }) => {
  function issue({ userName, email, id }: Account, refreshToken?: string) {
    const lifetime = email === 'hurried@example.com' ? 3 : hour;
    const sign = (realm: string, seconds: number, more = {}) =>
      tokens.sign({ realm, sub: userName, uid: id, ...more }, seconds);
    const body = {
      token_type: 'Bearer',
      expires_in: lifetime,
      scope: 'openid profile phone address email offline_access groups',
      access_token: sign('identityProvider', lifetime),
      id_token: sign('identity', hour, { email }),
      refresh_token: sign('identityProviderRefresh', month),
    };
    if (refreshToken) tokens.renew(refreshToken, body.refresh_token);
    return Response.json(body, { headers: { 'cache-control': 'no-store' } });
  }

  function signIn(userName: string, password: string): Response {
    const account = accounts.find(userName);
    if (account && emailCaseOf(account.email) === 'locked') {
      return refused('access_denied', 'The account is locked.', 403);
    }
    if (account?.password !== password) {
      return refused('invalid_grant', 'The credentials provided were invalid.');
    }
    return issue(account);
  }

  function refresh(token: string): Response {
    const claims = goodClaims<Claims>(tokens, 'identityProviderRefresh', token);
    const account = claims && accounts.find(claims.sub);
    if (account?.id !== claims?.uid || !account)
      return refused('invalid_grant', 'The refresh token is invalid or expired.');
    return issue(account, token);
  }

  const issuer = new URL('oauth2/default', base).href;
  if (path === 'default/.well-known/openid-configuration') {
    return Response.json({
      issuer,
      token_endpoint: `${issuer}/v1/token`,
      revocation_endpoint: `${issuer}/v1/revoke`,
      grant_types_supported: ['password', 'refresh_token'],
    });
  }
  if (request.method !== 'POST') return refused('invalid_request', 'Please post a form.', 405);
  const form = await formOf(request);
  if (path === 'default/v1/revoke') {
    tokens.end(form.get('token') ?? '');
    return new Response(null, { status: 200 });
  }
  if (path !== 'default/v1/token') return refused('invalid_request', 'There is no such address.', 404);
  switch (form.get('grant_type')) {
    case 'password':
      return signIn(form.get('username') ?? '', form.get('password') ?? '');
    case 'refresh_token':
      return refresh(form.get('refresh_token') ?? '');
    default:
      return refused('unsupported_grant_type', 'Use "password" or "refresh_token".');
  }
};
