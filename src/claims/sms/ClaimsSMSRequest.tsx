/*
 * Asks the user to have a code sent to their line, then goes to the code entry or to the error
 * screen. An overlay covers the step while the request runs.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { localize } from '@/localization/localize';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body1, Title2 } from '@/ui/text/typography';
import { ClaimStep } from '../pages/ClaimStep';
import { LineNumber, StepButton } from './pieces';
import { useMaskedLineNumber } from './useMaskedLineNumber';
import { sendCode } from './verification';

const label = localize('LABEL');

export function ClaimsSMSRequest() {
  const navigation = useAppNavigation();
  // An empty string on the first render, until the install has been read.
  const lineNumber = useMaskedLineNumber();
  const [isSending, setSending] = useState(false);

  // `sendCode` turns a failed request into false, so the overlay goes away in either case. It does
  // so before the focus check, or it would still be there when the user comes back.
  const send = async () => {
    setSending(true);
    const isSent = await sendCode();
    setSending(false);
    // A link may have led elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    // The number handed on is already masked, such as "(***) ***-0143".
    if (isSent) navigation.navigate('ClaimsSMSVerifyScreen', { lineNumber });
    else navigation.navigate('ClaimsSMSErrorScreen', { type: 'network' });
  };

  return (
    <ClaimStep>
      <Title2 accessibilityRole="header">{localize('TITLE')('Account Verification')}</Title2>
      <Body1>
        {label("To file a claim we need to quickly verify that you're the rightful account owner.")}
      </Body1>
      <Body1>
        {label("We'll send you a verification code via SMS to ")}
        <LineNumber>{lineNumber}</LineNumber>
        <Text>. {label('Carrier rates may apply.')}</Text>
      </Body1>
      <StepButton title={localize('BUTTON')('Send Code')} onPress={send} />
      <LoadingOverlay visible={isSending} />
    </ClaimStep>
  );
}
