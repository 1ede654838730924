import { localize } from '@/localization/localize';
import { shouldResetNavigation } from '@/services/account/customerInfo';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { toast } from '@/ui/toasts/toast';

/** Leads back to the welcome screen when a step was refused for an expired sign-up, and says why. True: stop here. */
export function leaveExpiredSignUp(refusal: { code?: string }, navigation: AppNavigation): boolean {
  if (!shouldResetNavigation(refusal, navigation)) return false;
  const message = localize('LABEL')('Your sign-up has expired. Please start again.');
  toast.show({ type: 'failure_toast', data: { message } });
  return true;
}
