import { sendMFACode } from '@/services/account/oneTimeCodes';
import { storePromise } from '@/services/appStore';
import { somethingWentWrong } from '../../account/somethingWentWrong';

type Resent =
  { success: true } | { success: false; reason: string; code?: string; hasReachedServer: boolean };

const codesSent = async () => (await storePromise).getState().accountVerification.oneTimeCode.numGenerated;

/** Sends another code, and tells a lost connection from a refusal. */
export async function resendCode(request: Parameters<typeof sendMFACode>[0]): Promise<Resent> {
  const before = await codesSent();
  const result = await sendMFACode(request);
  if (result.success) return result;
  const { reason = somethingWentWrong(), code } = result;
  // Either the gateway's own words came back, or it has answered and the code was counted.
  const hasReachedServer = reason !== somethingWentWrong() || (await codesSent()) > before;
  return { success: false, reason, code, hasReachedServer };
}
