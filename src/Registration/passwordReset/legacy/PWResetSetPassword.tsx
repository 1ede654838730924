/*
 * Ends the older reset by saving the new password with the address and code from the screens
 * before. Mistakes that have a known text are returned to the form; success is confirmed in an
 * alert, and leaving that closes the screen.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { analytics } from '@/services/analytics/analytics';
import { makeFormScreen } from '@/ui/forms/makeFormScreen';
import { SavePasswordTapped } from '../../account/passwordResetEvents';
import { explainFailure, passwordsDiffer } from '../failures';
import { resetPassword } from '../passwordReset';
import { AdvisoryNotice } from './AdvisoryNotice';

const label = localize('LABEL');

const { whiteLabelKey, whiteLabelName, carriers } = whiteLabelConfiguration;
/**
 * For this one key the message names the default carrier instead of the white label.
 */
const accountName = whiteLabelKey === 'z418' ? carriers.default.displayName : whiteLabelName;

export const PWResetSetPassword = makeFormScreen<'PWResetSetPassword'>({
  title: label('Set a new password'),
  prompt: label('What do you want your new password to be?'),
  inputs: [
    // Holds the e-mail address, of which no part may stand in the password.
    'HiddenInput',
    { type: 'PasswordInput', label: label('New Password'), placeholder: label('Enter a Password') },
    {
      type: 'PasswordInputWithoutHint',
      label: label('Confirm New Password'),
      placeholder: label('Re-enter Password'),
      hint: label('Re-enter Password'),
    },
  ],
  // Puts the address into the hidden input, where the user can't type it.
  preFillEffect: ({ route }, setEmail) => setEmail?.(route.params.email),
  primaryButtonTitle: localize('BUTTON')('Save Password'),
  bottomNotice: <AdvisoryNotice />,
  // The values come in the order of the inputs, so the skipped first one is the hidden address.
  onContinue: async ({ navigation, route }, _, password, confirmation) => {
    // Compared before anything is tracked or sent.
    if (password !== confirmation) return passwordsDiffer;
    const { email, code } = route.params;
    analytics.trackEvent(SavePasswordTapped());
    try {
      if (!(await resetPassword(email, code, password))) return label('Invalid code, please try again');
    } catch (error) {
      const text = explainFailure(error);
      // Only a gateway refusal without a known text gets here; a lost connection has one and is
      // returned.
      if (!text) throw new Error('Error resetting password');
      return text;
    }
    const leave = () => navigation.goBack();
    // The button and a dismissal both lead to leave, so the user can't stay on a form whose code
    // has been used.
    systemAlert.alert(
      label('Password Reset Complete'),
      label('You have successfully changed your {{accountName}} password.', { accountName }),
      [{ text: localize('BUTTON')('Ok'), onPress: leave }],
      { cancelable: true, onDismiss: leave },
    );
  },
});
