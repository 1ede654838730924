/*
 * Registers the phone under a mobile number and, once that has worked, records the step and
 * switches the app to the trade-in. A failed registration is boiled down to one of three words, so
 * the screen can pick a text without knowing the errors.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { isConnectionFailure } from '@/services/account/authErrors';
import { analytics } from '@/services/analytics/analytics';
import { storePromise } from '@/services/appStore';
import { getCarrierId } from '@/services/carrier';
import { navigationActions } from '@/services/navigation/navigationState';
import { registerNewAppInstall } from '@/services/registration/registerAppInstall';
import { TradeInFlowStepCompletedEvent } from '../../tradeInEvents';

export type RegistrationFailure = 'unavailable' | 'noConnection' | 'serverError';

/** Registers this phone and opens the trade-in. Answers what went wrong. */
export async function registerForTradeIn(phoneNumber: string): Promise<RegistrationFailure | undefined> {
  try {
    // A falsy answer is a failure too, even though nothing was thrown.
    if (!(await registerNewAppInstall(phoneNumber, await getCarrierId()))) return 'serverError';
  } catch (error) {
    return failureOf(error);
  }
  // Outside the try, so an error from here on isn't mistaken for a failed registration.
  analytics.trackEvent(TradeInFlowStepCompletedEvent('Onboarding', 'Mobile number'));
  (await storePromise).dispatch(navigationActions.tradeIn({}));
  return undefined;
}

function failureOf(error: unknown): RegistrationFailure {
  if (isConnectionFailure(error)) return 'noConnection';
  // One ineligible error among several is enough. The extensions may be absent, hence the optional
  // access.
  const isIneligible =
    CombinedGraphQLErrors.is(error) &&
    error.errors.some(({ extensions }) => extensions?.code === 'ineligible_for_trade_in');
  return isIneligible ? 'unavailable' : 'serverError';
}
