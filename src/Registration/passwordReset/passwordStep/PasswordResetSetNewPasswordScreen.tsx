/*
 * Checks a new password, sends it with the e-mail address and the code from the route, and goes
 * back once the user has closed the message of success. The presenter hands both texts to submit,
 * which lets a password through only if it meets the rules and equals its repetition. The action
 * then answers with a text when the gateway declines, and a thrown error is turned into a text as
 * well.
 */
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useSubmission } from '@/ui/forms/useSubmission';
import { allValid } from '@/ui/inputs/password/passwordRules';
import { SavePasswordTapped } from '../../account/passwordResetEvents';
import { explainFailure, passwordsDiffer } from '../failures';
import { resetPassword } from '../passwordReset';
import { Presenter } from './PasswordResetSetNewPasswordPresenter';

const notReset = localize('LABEL')('Error resetting password');

/** Takes the new password of a user whose code was right. */
export function PasswordResetSetNewPasswordScreen({
  route: { params },
}: ScreenProps<'PasswordResetSetNewPasswordScreen'>) {
  const { email, code } = params;
  const navigation = useAppNavigation();
  /** The password rules look for the e-mail address among the fields of a form. */
  const fields = { email: { value: email, valid: true, showError: false } };

  const [save, isWorking, errorText, setErrorText] = useSubmission(
    async (password: string) => {
      if (!(await resetPassword(email, code, password))) return notReset;
      // The promise resolves on the button and on dismissal alike, so goBack waits until the alert
      // is gone. Without onDismiss, closing the alert by a tap beside it would leave the action
      // waiting for ever.
      await new Promise<void>((leave) =>
        systemAlert.alert(
          localize('LABEL')('Password has been reset.'),
          undefined,
          [{ text: localize('BUTTON')('Ok'), onPress: () => leave() }],
          { cancelable: true, onDismiss: leave },
        ),
      );
      navigation.goBack();
    },
    (error) => explainFailure(error) ?? notReset,
  );

  const submit = (password: string, confirmation: string) => {
    analytics.trackEvent(SavePasswordTapped());
    // Cleared first, because the check of the rules below can return without setting a text, and
    // an older message would stay.
    setErrorText(undefined);
    // The list of the rules shows what is wrong.
    if (!allValid(password, fields)) return;
    if (password === confirmation) save(password);
    else setErrorText(passwordsDiffer);
  };

  return <Presenter fields={fields} onSubmit={submit} isWorking={isWorking} errorText={errorText} />;
}
