import { localize } from '@/localization/localize';
import { shouldResetNavigation } from '@/services/account/customerContactInfo';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { toast } from '@/ui/toasts/toast';
import { endPendingSignUp } from '../account/finishAuthentication';

const aboveWelcomeButtons = 160;

/** Leads back to the welcome screen when a step has failed for an expired sign-up, and says why. True: stop here. */
export function leaveExpiredSignUp(
  failure: { code?: string },
  customerToken: string | undefined,
  navigation: AppNavigation,
): boolean {
  if (!shouldResetNavigation(failure, customerToken, navigation)) return false;
  void endPendingSignUp();
  const message = localize('LABEL')('Your sign-up has expired. Please start again.');
  toast.show({ type: 'failure_toast', data: { message, toastOffset: aboveWelcomeButtons } });
  return true;
}
