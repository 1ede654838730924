/*
 * Lets the user enter the code they were sent and has it checked. It knows nothing of navigation:
 * the callbacks tell its owner how the check went.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { localize } from '@/localization/localize';
import { PinInput } from '@/ui/inputs/PinInput';
import { Body1, Title2 } from '@/ui/text/typography';
import { LineNumber, StepButton } from './pieces';
import { useMaskedLineNumber } from './useMaskedLineNumber';
import { type VerificationFailure, verifyCode } from './verification';

const label = localize('LABEL');

interface SMSVerifyProps {
  /** Before the gateway is asked. */
  onSubmit?: () => void;
  /**
   * Each submit ends in either this or `onFailure`, never both.
   */
  onSuccess?: () => void;
  onFailure?: (type: VerificationFailure) => void;
}

export function SMSVerify({ onSubmit, onSuccess, onFailure }: SMSVerifyProps) {
  const lineNumber = useMaskedLineNumber();
  // Kept here, so the button and the request work on the same value.
  const [code, setCode] = useState('');

  // `onSubmit` comes first so that the owner can show its overlay before the wait begins. Any
  // outcome other than "verified" is itself the type of failure and is passed on as it is.
  const submit = async () => {
    onSubmit?.();
    const outcome = await verifyCode(code);
    if (outcome === 'verified') onSuccess?.();
    else onFailure?.(outcome);
  };

  // Only an empty code disables the button; a short one such as "9" is sent and left to the
  // gateway to refuse.
  return (
    <>
      <Title2 accessibilityRole="header">{localize('TITLE')('Verification Code Sent')}</Title2>
      <Body1>
        {label('Please enter the verification code sent to ')}
        <LineNumber>{lineNumber}</LineNumber>
        <Text>.</Text>
      </Body1>
      <PinInput
        label={label('Verification Code')}
        iOSTextContentType="oneTimeCode"
        testID="sms-code-input"
        value={code}
        onChangeValue={setCode}
      />
      <StepButton title={localize('BUTTON')('Next')} disabled={code === ''} onPress={submit} />
    </>
  );
}
