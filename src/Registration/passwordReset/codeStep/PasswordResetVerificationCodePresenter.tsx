/*
 * Keeps the typed digits of a reset code and shows them in the code form. The parent checks the
 * code and supplies the error text, and its answer decides whether the digits stay.
 */
import { useState } from 'react';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { MFACodeForm } from '../../codes/codeForm/MFACodeForm';

interface PresenterProps {
  email: string;
  /** False: the code is of no use any more. */
  onSubmit: (code: string) => Promise<boolean>;
  onSubmitPartialCode: () => void;
  onResend: () => void;
  errorText?: string;
}

/**
 * The prompt, the form and the check on the button share this length: five digits go to
 * onSubmitPartialCode, six to submit.
 */
const CODE_LENGTH = 6;

export function Presenter({ email, onSubmit, onSubmitPartialCode, onResend, errorText }: PresenterProps) {
  const [code, setCode] = useState('');
  const label = localize('LABEL');

  const [submit, isSubmitting] = useBusyAction(async () => {
    // True leaves the digits, so a code that never got through can be sent again with one press.
    // If onSubmit rejects, this isn't reached either and they stay.
    if (!(await onSubmit(code))) setCode('');
  }, ignore);

  return (
    <MFACodeForm
      testID="MFACodeForPasswordReset"
      formTitle={label('Enter the Verification Code ')}
      formPrompt={label('Enter the {{codeLength}} digit code sent to:\n{{email}}', {
        codeLength: String(CODE_LENGTH),
        email,
      })}
      codeLength={CODE_LENGTH}
      code={code}
      onCodeChange={setCode}
      errorMessage={errorText}
      secondaryActionPrompt={label("Didn't receive the email?")}
      secondaryButtonText={localize('BUTTON')('Resend')}
      onPressSecondaryButton={onResend}
      primaryButtonText={localize('BUTTON')('Continue')}
      onPressPrimaryButton={code.length === CODE_LENGTH ? submit : onSubmitPartialCode}
      showPrimaryActivityIndicator={isSubmitting}
    />
  );
}
