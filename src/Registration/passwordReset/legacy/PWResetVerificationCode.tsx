/*
 * Takes the code of the older reset and passes it on, with the address, to the screen for the new
 * password. It shares checkCode and sendNewCode with the newer flow but has its own wording for a
 * wrong code.
 */
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { makeFormScreen } from '@/ui/forms/makeFormScreen';
import { SendCodeTapped, SendNewCodeTapped } from '../../account/passwordResetEvents';
import { checkCode } from '../checkCode';
import { anErrorOccurred } from '../failures';
import { sendNewCode } from '../sendNewCode';

const label = localize('LABEL');
const button = localize('BUTTON');

export const PWResetVerificationCode = makeFormScreen<'PWResetVerificationCode'>({
  title: label('Verification Code Sent'),
  // A function, since the address is known only from the route.
  prompt: (_, { params: { email } }) => label('Enter the verification code sent to {{email}}', { email }),
  inputs: [{ type: 'PinInput', label: label('Verification Code') }],
  primaryButtonTitle: button('Next'),
  onContinue: async ({ navigation, route }, code) => {
    const { email } = route.params;
    analytics.trackEvent(SendCodeTapped());
    const check = await checkCode(email, code, label('Invalid reset code, please try again.'));
    // Throwing leaves the wording to the form, which shows its connection text and lets the same
    // code be tried again.
    if (!check.isAccepted && check.isUndecided) throw new Error('Error verifying password');
    if (!check.isAccepted) return check.text;
    navigation.replace('PWResetSetPassword', { email, code });
  },
  secondaryButton: {
    title: button('Send New Code'),
    onPress: async ({ route }) => {
      const { email, appBrandingKey } = route.params;
      if (!email || !appBrandingKey) return anErrorOccurred;
      analytics.trackEvent(SendNewCodeTapped());
      // The answer goes back to the form as it is, like the text two lines above it.
      return sendNewCode(email, appBrandingKey);
    },
  },
});
