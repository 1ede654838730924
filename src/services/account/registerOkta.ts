import { attemptWithAppInstall } from './appInstallForSignIn';
import { gatewayError } from './authErrors';
import {
  createOktaAccount,
  type NewAccount,
  registerForOktaAndServerCore,
  registerOrSignInOkta,
} from './oktaAccount';
import { setRegistrationMode } from './registrationMode';
import { type RegistrationOutcome, type ServiceResult, success, unknown } from './registrationResult';
import { signInForOkta } from './signInOkta';

interface FlowInput extends NewAccount {
  /** The carrier's, before the user name at the identity provider. */
  oktaPrefix?: string;
}

/** The registration form's service for carriers whose accounts live with the identity provider. */
export const registerOkta = ({
  isMfaFlow = false,
  ...form
}: Omit<NewAccount, 'appBrandingKey'> & { isMfaFlow?: boolean }): Promise<ServiceResult> =>
  attemptWithAppInstall(form.lineNumber, ({ appBrandingKey, oktaPrefix }) => {
    const register = isMfaFlow ? registerForOktaMfa : registerForOkta;
    return register({ ...form, appBrandingKey, oktaPrefix });
  });

/** Creates the account first, then signs in with it, then registers the install and the user. */
const registerForOkta = ({ oktaPrefix, ...form }: FlowInput): Promise<RegistrationOutcome> =>
  outcomeOf(async () => {
    const email = form.email?.trim() ?? '';
    if (!(await createOktaAccount({ ...form, email }))) return unknown;
    const { lineNumber, appBrandingKey, password } = form;
    return signInAfterwards({ username: email, password, prefix: oktaPrefix }, (accessToken) =>
      registerOrSignInOkta({ lineNumber, accessToken, appBrandingKey, mode: 'register' }),
    );
  });

/** For users who have proved their contact with a one-time code: the gateway creates everything at once. */
const registerForOktaMfa = ({ oktaPrefix, ...form }: FlowInput): Promise<RegistrationOutcome> =>
  outcomeOf(async () => {
    const email = await registerForOktaAndServerCore({ ...form, email: form.email?.trim() });
    if (!email) return unknown;
    const credentials = { username: email, password: form.password, prefix: oktaPrefix };
    return signInAfterwards(credentials, async () => true);
  });

async function signInAfterwards(
  credentials: { username: string; password: string; prefix?: string },
  register: (accessToken: string) => Promise<boolean>,
): Promise<RegistrationOutcome> {
  const outcome = await signInForOkta({
    ...credentials,
    onSuccess: async (accessToken) => {
      if (!(await register(accessToken))) return unknown;
      await setRegistrationMode('register');
      return success;
    },
  });
  // The user has just chosen this password, so it isn't to blame.
  return outcome.success ? success : unknown;
}

async function outcomeOf(flow: () => Promise<RegistrationOutcome>): Promise<RegistrationOutcome> {
  try {
    return await flow();
  } catch (error) {
    const code = gatewayError(error)?.code;
    return code ? { success: false, reason: code } : unknown;
  }
}
