/*
 * Signs a user in twice over: the identity provider turns the user name and password into an
 * access token, and the gateway then accepts that token. signInOkta joins the steps, with the
 * prefix that attemptWithAppInstall supplies. signInForOkta takes the second step as a callback,
 * so registration can use the same first step with another ending.
 */
import { getCarrier } from '../carrier';
import { fetchSundrelPolicy } from '../coverages/fetchSundrelPolicy';
import { oktaAuthFailedCode, signIn } from '../okta';
import { getLegacyAttributes } from '../registration/legacyDevice';
import { attemptWithAppInstall } from './appInstallForSignIn';
import { codeForError } from './authErrors';
import { registerOrSignInOkta } from './oktaAccount';
import {
  invalidPassword,
  type RegistrationOutcome,
  type ServiceResult,
  success,
  unknown,
} from './registrationResult';

/** Signs in at the identity provider, then goes on with its access token. Never fails. */
export function signInForOkta<Result>({
  username,
  password,
  prefix,
  onSuccess,
}: {
  username: string;
  password: string;
  prefix?: string;
  onSuccess: (accessToken: string) => Promise<Result>;
}): Promise<Result | RegistrationOutcome> {
  // Both handlers go to one `then`, so the second sees only failures of signIn itself. An error
  // from onSuccess is caught apart and becomes `unknown`, and can't be mistaken for a wrong
  // password.
  return signIn({ username, password, prefix }).then(
    (accessToken) => onSuccess(accessToken).catch(() => unknown),
    (error) => (codeForError(error) === oktaAuthFailedCode ? invalidPassword : unknown),
  );
}

/** The step from the identity provider's sign-in to the gateway's. */
export async function oktaFlow(accessToken: string, lineNumber?: string): Promise<RegistrationOutcome> {
  // These two calls stand before the `try`: if one rejects, no policy is fetched, and
  // signInForOkta turns the rejection into `unknown`.
  const { appBrandingKey } = await getCarrier();
  const legacyAttributes = await getLegacyAttributes({ lineNumber, userLanguage: 'en-US' });
  try {
    const isSignedIn = await registerOrSignInOkta({
      accessToken,
      lineNumber,
      appBrandingKey,
      legacyAttributes,
      mode: 'signIn',
    });
    return isSignedIn ? success : unknown;
  } finally {
    // Runs whether the gateway accepted, declined or threw, and isn't awaited, so the outcome
    // doesn't wait for it.
    void fetchSundrelPolicy('network-only');
  }
}

/** The sign-in form's service for carriers whose accounts live with the identity provider. */
export const signInOkta = (username: string, password: string, lineNumber?: string): Promise<ServiceResult> =>
  attemptWithAppInstall(lineNumber, ({ oktaPrefix }) =>
    signInForOkta({
      username: username.trim(),
      password,
      prefix: oktaPrefix,
      onSuccess: (accessToken) => oktaFlow(accessToken, lineNumber),
    }),
  );
