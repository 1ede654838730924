/*
 * Begins the older reset: it takes an e-mail address, has a code sent there and moves on to the
 * screen for that code. A text returned from onContinue is shown on the form, and without one the
 * flow goes on.
 */
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { makeFormScreen } from '@/ui/forms/makeFormScreen';
import { SendPasswordResetCodeTapped } from '../../account/passwordResetEvents';
import { anErrorOccurred, explainFailure } from '../failures';
import { startPasswordReset } from '../passwordReset';
import { AdvisoryNotice } from './AdvisoryNotice';

const label = localize('LABEL');

export const PWResetIntro = makeFormScreen<'PWResetIntro'>({
  title: label('Forgot your Password?'),
  prompt: label(
    'We’ll email you a verification code to the email address you registered with to reset your password. The code is only valid for 5 minutes.',
  ),
  inputs: ['EmailInput'],
  primaryButtonTitle: label('Send Code'),
  bottomNotice: <AdvisoryNotice />,
  onContinue: async ({ navigation, route }, typed) => {
    const appBrandingKey = route.params?.appBrandingKey;
    // The gateway needs the brand key to send a code, so without it neither the event nor the
    // request goes out.
    if (!appBrandingKey) return anErrorOccurred;
    const email = typed.trim();
    analytics.trackEvent(SendPasswordResetCodeTapped());
    try {
      // Whether the address has an account stays the gateway's secret: the next screen follows in any case.
      await startPasswordReset(email, appBrandingKey);
    } catch (error) {
      // A refusal that explainFailure doesn't know still gets a text, so this screen never fails
      // silently.
      return explainFailure(error) ?? anErrorOccurred;
    }
    navigation.replace('PWResetVerificationCode', { email, appBrandingKey });
  },
});
