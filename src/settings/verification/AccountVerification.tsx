/*
 * Runs the screen on which the user enters the code from a verification email, or asks for that
 * email to be sent. The screen owns the error message under the field, while the presenter owns
 * the typed code and hands it over when Verify is pressed. Both requests run through
 * `useBusyAction`, whose two flags share one loading overlay, and they end in a field error or a
 * system alert. A verified address leads back to the account settings once the alert is confirmed.
 */
import { useEffect, useState } from 'react';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { useAppInstall } from '@/services/account/useAppInstall';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useFABOverlayContext } from '@/techSupport/FABOverlayContext';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Container } from '@/ui/screen/Container';
import { useEmailSetting } from '../account/useEmailSetting';
import { sendEmailVerificationCode, verifyCode } from './emailVerification';
import { Presenter } from './VerificationPresenter';

const title = localize('TITLE');
const label = localize('LABEL');
const ok = localize('BUTTON')('OK');

const anyIssue = label('An issue has occurred');
/**
 * Keyed by the error codes that `verifyCode` returns. A code that is missing here is shown as
 * `anyIssue`, so a new one from the gateway needs an entry only if it deserves its own text.
 */
const errorMessages = new Map([
  [
    'email_verification_locked_message',
    label('Due to excessive attempts, email verification is locked for 30 minutes.'),
  ],
  ['invalid_email_verification_code_message', label('The code entered is not valid.')],
]);

const confirmation = (whitelisted: boolean) =>
  whitelisted
    ? label(
        'Your email has been verified. Now you can experience the benefits of {{whiteLabelName}} firsthand.',
        {
          whiteLabelName: whiteLabelConfiguration.whiteLabelName,
        },
      )
    : label('Your email has been verified.');

export function AccountVerification() {
  const navigation = useAppNavigation();
  const { email } = useEmailSetting();
  const installId = useAppInstall()?.id ?? '';
  const [inputErrorMessage, setInputErrorMessage] = useState<string>();
  const showIssue = () => setInputErrorMessage(anyIssue);

  const { setDeferThisSession } = useFABOverlayContext();
  // The flag lives in the provider around the screens, so the cleanup has to lower it. Without
  // that, the coach mark would stay held back after this screen is gone.
  useEffect(() => {
    setDeferThisSession(true);
    return () => setDeferThisSession(false);
  }, [setDeferThisSession]);

  const [verify, isVerifying] = useBusyAction(async (code: string) => {
    const { verified, whitelisted, error } = await verifyCode(code);
    // No error gives undefined, which clears the field. 'invalid_email_verification_code_message'
    // gives its own text, and 'Unknown error', which has no entry in the map, gives `anyIssue`.
    setInputErrorMessage(error && (errorMessages.get(error) ?? anyIssue));
    if (!verified) return;
    systemAlert.alert(title('Account Verification'), confirmation(whitelisted), [
      { text: ok, onPress: () => navigation.navigate('AccountSettings', { isTabBarShown: false }) },
    ]);
  }, showIssue);

  const [resend, isSending] = useBusyAction(async () => {
    // A failed send arrives as false and not as an exception, so it has to be told from here.
    if (!(await sendEmailVerificationCode(installId)))
      return systemAlert.alert(anyIssue, undefined, [{ text: ok }]);
    systemAlert.alert(
      title('Verification Code Sent'),
      label(
        'Please check your email for your verification code. If you have any issues, please contact support.',
      ),
      [{ text: ok }],
    );
  }, showIssue);

  return (
    <Container showFAB={false}>
      <Presenter
        email={email}
        inputErrorMessage={inputErrorMessage}
        onVerify={verify}
        onResend={resend}
        onChangedValue={() => setInputErrorMessage(undefined)}
      />
      <LoadingOverlay visible={isVerifying || isSending} />
    </Container>
  );
}
