import type { MfaVerificationCode } from '@/config/schemaEnums';
import { storePromise, useAppSelector } from '../appStore';
import { getCarrier } from '../carrier';
import { clientPromise } from '../client/client';
import { type AccountVerificationState, accountVerificationActions } from './accountVerificationSlice';
import { gatewayError, parseAuthError, refusedResult } from './authErrors';
import { checkMfaVerificationCode, sendMfaCodeMutation, sendMfaEmailVerificationCode } from './codes.graphql';
import { ErrorReason } from './errorReason';
import type { ServiceResult } from './registrationResult';

const count = async (step: keyof typeof accountVerificationActions): Promise<void> => {
  (await storePromise).dispatch(accountVerificationActions[step]());
};

/** The counters number the codes and the tries in what analytics is told. */
export const incrementOneTimeCodeGenerated = () => count('incrementGenerated');
export const incrementOneTimeCodeAttempts = () => count('incrementAttempts');
export const resetOneTimeCodes = () => count('reset');

export const useAccountVerification = (): AccountVerificationState =>
  useAppSelector((state) => state.accountVerification);

const genericText = () => parseAuthError(ErrorReason.Unknown);

/** Every code that the gateway was asked for counts, also one that it then didn't send. */
async function send(request: () => Promise<boolean | null | undefined>): Promise<ServiceResult> {
  try {
    const isSent = await request();
    void incrementOneTimeCodeGenerated();
    return isSent ? { success: true } : { success: false, reason: genericText() };
  } catch (error) {
    return refusedResult(error, genericText());
  }
}

/** Sends a code by e-mail or text message. */
export const sendMFACode = ({
  email,
  lineNumber,
  method,
  customerToken,
}: {
  email?: string;
  lineNumber?: string;
  method: MfaVerificationCode;
  customerToken?: string;
}): Promise<ServiceResult> =>
  send(async () => {
    const client = await clientPromise;
    const { appBrandingKey } = await getCarrier();
    const { data } = await client.mutate({
      mutation: sendMfaCodeMutation,
      variables: {
        input: {
          mfaInput: { appBrandingKey, contactInfo: { email, lineNumber }, mfaType: method, customerToken },
        },
      },
      fetchPolicy: 'no-cache',
    });
    return data?.sendMfaCode?.success;
  });

/** Sends the code that a sign-in asks for. */
export async function deprecatedSendMFACode(contact: { email?: string }): Promise<ServiceResult> {
  const { email } = contact;
  if (email === undefined) return { success: true };
  return send(async () => {
    const client = await clientPromise;
    const { appBrandingKey } = await getCarrier();
    const { data } = await client.mutate({
      mutation: sendMfaEmailVerificationCode,
      variables: { input: { appBrandingKey, email } },
      fetchPolicy: 'no-cache',
    });
    return data?.sendMfaEmailVerificationCode?.success;
  });
}

export interface CodeCheck {
  code: string;
  type: MfaVerificationCode;
  contactInfo: { email?: string; lineNumber?: string };
  /** Once the flow has one. */
  customerToken?: string;
}

/** `data` is the customer token that goes with a right code. */
export type CodeCheckResult =
  { success: true; data?: string } | { success: false; reason: { code?: string; message?: string } };

export async function verifyMFAVerificationCode(input: CodeCheck): Promise<CodeCheckResult> {
  void incrementOneTimeCodeAttempts();
  const { email, lineNumber } = input.contactInfo;
  if (!email && !lineNumber) return { success: false, reason: { message: genericText() } };
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({
      mutation: checkMfaVerificationCode,
      variables: { input },
      fetchPolicy: 'no-cache',
    });
    const check = data?.checkMfaVerificationCode;
    if (!check?.success) return { success: false, reason: { message: genericText() } };
    await resetOneTimeCodes();
    return { success: true, data: check.customerToken ?? undefined };
  } catch (error) {
    return { success: false, reason: gatewayError(error) ?? { message: genericText() } };
  }
}
