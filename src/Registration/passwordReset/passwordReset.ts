import { incrementOneTimeCodeGenerated } from '@/services/account/oneTimeCodes';
import { clientPromise } from '@/services/client/client';
import { CHECK_CODE, RESET_PASSWORD, START_PASSWORD_RESET } from './passwordReset.graphql';

/** Who has forgotten a password can't sign in, and the cache is stored in the clear. */
const options = { context: { realm: 'none' }, fetchPolicy: 'no-cache' } as const;

/** Has a code sent. Like its sisters below, it answers whether the gateway agreed, and fails with the request. */
export async function startPasswordReset(email: string, appBrandingKey: string): Promise<boolean> {
  const client = await clientPromise;
  const variables = { email, appBrandingKey };
  const { data } = await client.mutate({ mutation: START_PASSWORD_RESET, variables, ...options });
  void incrementOneTimeCodeGenerated();
  return data?.startPasswordReset?.success ?? false;
}

export async function checkPasswordResetCode(email: string, code: string): Promise<boolean> {
  const client = await clientPromise;
  const { data } = await client.mutate({ mutation: CHECK_CODE, variables: { email, code }, ...options });
  return data?.checkPasswordResetCode?.success ?? false;
}

export async function resetPassword(email: string, code: string, newPassword: string): Promise<boolean> {
  const client = await clientPromise;
  const variables = { email, code, newPassword };
  const { data } = await client.mutate({ mutation: RESET_PASSWORD, variables, ...options });
  return data?.resetPassword?.success ?? false;
}
