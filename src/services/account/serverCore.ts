/*
 * Registers or signs in a user by email and password on the product's own server, all inside
 * runSignIn. The install is prepared first, because the request runs in the appInstall realm. The
 * user is put in the store only after the install has been refreshed and is found to be still
 * registered. Callers get one of the shared outcomes, with thrown errors translated by a table.
 */
import { storePromise } from '../appStore';
import { clientPromise } from '../client/client';
import { runSignIn } from '../registration/ending';
import { refreshInstall } from '../registration/startRegistered';
import { LOG_IN, REGISTER } from './accounts.graphql';
import { prepareAppInstall } from './appInstallForSignIn';
import { errors, messageForError } from './authErrors';
import {
  connection,
  emailTaken,
  invalidPassword,
  type RegistrationOutcome,
  success,
  tooManyAttempts,
  unknown,
} from './registrationResult';

type Mode = 'register' | 'signIn';

/**
 * Keyed by what messageForError returns. An error without an entry here ends as `unknown`.
 */
const outcomes: Record<string, RegistrationOutcome> = {
  [errors.accountExists]: emailTaken,
  [errors.invalidUsernameOrPassword]: invalidPassword,
  [errors.connection]: connection,
  [errors.tooManyLoginAttempts]: tooManyAttempts,
};

/** Creates an account on the product's own server, or signs in to one. */
export const registerSeverCoreUser = (
  email: string,
  password: string,
  mode: Mode,
  lineNumber?: string,
): Promise<RegistrationOutcome> =>
  runSignIn(async () => {
    // A failed preparation becomes null and ends as `unknown`. Otherwise the result is a function,
    // kept for the case that the request or a later step throws.
    const takeBackInstall = await prepareAppInstall(lineNumber).catch(() => null);
    if (!takeBackInstall) return unknown;
    try {
      return (await authenticate(email, password, mode)) ? success : unknown;
    } catch (error) {
      takeBackInstall();
      // An error for which no message is found is looked up as '-', since undefined can't index
      // the table.
      return outcomes[messageForError(error) ?? '-'] ?? unknown;
    }
  });

async function authenticate(email: string, password: string, mode: Mode): Promise<boolean> {
  const store = await storePromise;
  const payload = await requestUser({ email, password }, mode);
  // The user and the tokens are both needed for the dispatch below, so an answer that lacks either
  // is no sign-in.
  if (!payload?.user || !payload.userTokenResponse) return false;

  const { user, userTokenResponse } = payload;
  // The account exists by now: without the refresh, the next start brings the install up to date.
  await refreshInstall();
  // Read after the refresh and not before it, as the registration and its line number may have
  // changed during the wait.
  const { registration } = store.getState();
  // It may have ended meanwhile, and then there is nothing to sign in to.
  if (!registration.registered) return false;
  // The user may come from either mutation, and a field that its type lacks, or that is null, is
  // stored as false.
  store.dispatch({
    type: 'REGISTRATION/REGISTER_USER',
    access: userTokenResponse.accessToken,
    refresh: userTokenResponse.refreshToken,
    email,
    userId: user.id,
    legacyIntercomIdentifier: user.legacyIntercomIdentifier ?? undefined,
    lineNumber: registration.appInstall.lineNumber,
    isSignIn: mode === 'signIn',
    verified: ('emailVerified' in user && user.emailVerified) ?? false,
    whitelisted: ('whitelisted' in user && user.whitelisted) ?? false,
  });
  return true;
}

async function requestUser(userInfo: { email: string; password: string }, mode: Mode) {
  const client = await clientPromise;
  const options = {
    variables: { userInfo },
    context: { realm: 'appInstall' },
    fetchPolicy: 'no-cache',
  } as const;
  // Each branch makes its own call because the answers sit under different fields. With 'no-cache'
  // the tokens in them stay out of Apollo's cache.
  if (mode === 'register') {
    const { data } = await client.mutate({ mutation: REGISTER, ...options });
    return data?.registerUser;
  }
  const { data } = await client.mutate({ mutation: LOG_IN, ...options });
  return data?.signInToUser;
}
