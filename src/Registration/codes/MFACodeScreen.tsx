/*
 * Picks the code form that fits the authMode and gives each the same four analytics reports. The
 * counts in these come from the shared verification state, while flow and type are worked out from
 * the route's parameters.
 */
import type { ScreenProps } from '@/config/routes';
import { useAccountVerification } from '@/services/account/oneTimeCodes';
import { analytics } from '@/services/analytics/analytics';
import {
  OneTimePasscodeSentEvent,
  OneTimePasscodeSubmittedEvent,
  OneTimePasscodeVerificationCompletedEvent,
  OneTimePasscodeVerificationFailedEvent,
} from '@/services/registration/registrationEvents';
import { MFACodeForRegistration } from './MFACodeForRegistration';
import { MFACodeForRegistrationEmailUpdate } from './MFACodeForRegistrationEmailUpdate';
import { MFACodeForSignin } from './MFACodeForSignin';

/** Takes a one-time code; what it is for decides what comes next. */
export function MFACodeScreen({ route: { params } }: ScreenProps<'MFACodeScreen'>) {
  const { numAttempts, numGenerated } = useAccountVerification().oneTimeCode;
  const flow = params.authMode === 'signIn' ? 'Sign-In' : 'Registration';
  // Not every variant has an mfaType, hence the check with in; one without it is reported as
  // 'Email'.
  const type = 'mfaType' in params && params.mfaType === 'SMS' ? 'Phone number' : 'Email';

  // Counts the attempt now being made: with 0 stored, attempt 1 is reported.
  const report = (event: typeof OneTimePasscodeSubmittedEvent) => () =>
    analytics.trackEvent(event(numAttempts + 1, flow, numGenerated, type));
  const reports = {
    onCodeSubmitted: report(OneTimePasscodeSubmittedEvent),
    onCodeValidated: report(OneTimePasscodeVerificationCompletedEvent),
    onCodeFailed: report(OneTimePasscodeVerificationFailedEvent),
    // Counts the code just sent in the same way, while the other events give numGenerated as it
    // is.
    onCodeSent: () => analytics.trackEvent(OneTimePasscodeSentEvent(flow, numGenerated + 1, type)),
  };

  // Each case narrows params to what its form accepts. There is no default, so a new mode needs
  // its own case here.
  switch (params.authMode) {
    case 'register':
      return <MFACodeForRegistration {...reports} params={params} />;
    case 'registrationEmailUpdate':
      return <MFACodeForRegistrationEmailUpdate {...reports} params={params} />;
    case 'signIn':
      return <MFACodeForSignin {...reports} params={params} />;
  }
}
