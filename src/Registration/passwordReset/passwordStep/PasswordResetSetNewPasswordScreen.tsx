import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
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
  const [isWorking, setWorking] = useState(false);
  const [errorText, setErrorText] = useState<string>();
  /** The password rules look for the e-mail address among the fields of a form. */
  const fields = { email: { value: email, valid: true, showError: false } };

  /** The answer is what went wrong, if anything did. */
  const save = async (password: string): Promise<string | undefined> => {
    try {
      return (await resetPassword(email, code, password)) ? undefined : notReset;
    } catch (error) {
      return explainFailure(error) ?? notReset;
    }
  };

  const submit = async (password: string, confirmation: string) => {
    analytics.trackEvent(SavePasswordTapped());
    setErrorText(undefined);
    // The list of the rules shows what is wrong.
    if (!allValid(password, fields)) return;
    if (password !== confirmation) {
      setErrorText(passwordsDiffer);
      return;
    }
    setWorking(true);
    const failure = await save(password);
    if (failure) {
      setErrorText(failure);
      setWorking(false);
      return;
    }
    const leave = () => navigation.goBack();
    systemAlert.alert(
      localize('LABEL')('Password has been reset.'),
      undefined,
      [{ text: localize('BUTTON')('Ok'), onPress: leave }],
      { cancelable: true, onDismiss: leave },
    );
  };

  return <Presenter fields={fields} onSubmit={submit} isWorking={isWorking} errorText={errorText} />;
}
