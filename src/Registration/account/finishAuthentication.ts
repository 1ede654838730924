import type { AuthRouteParams } from '@/config/routes/onboarding';
import { handleAuthSuccess } from '@/services/account/authSuccess';
import { clearYorvaneCustomerInfoCache } from '@/services/account/customerInfo';
import { ignore } from '@/services/helpers/ignore';

/** Forgets the sign-up that was under way: the next start would go on with it. */
export const endPendingSignUp = () => clearYorvaneCustomerInfoCache().catch(ignore);

/** Leads a signed-in user on. */
export async function finishAuthentication(
  action: AuthRouteParams['onSuccessAction'] = 'postOnboarding',
): Promise<void> {
  await endPendingSignUp();
  await handleAuthSuccess(action);
}
