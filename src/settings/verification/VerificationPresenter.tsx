/*
 * Draws the form for the verification code: the address it was sent to, the field, and the buttons
 * to verify and to send again. It keeps only the typed text. Requests and error messages belong to
 * the parent, which hears of each change and gets the code when Verify is pressed.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { PinInput } from '@/ui/inputs/PinInput';
import { Body, Title2 } from '@/ui/text/typography';

const label = localize('LABEL');
const button = localize('BUTTON');
/**
 * The trailing space here and the leading one in `afterEmail` set the address apart, because JSX
 * drops the line breaks around the nested text.
 */
const beforeEmail = `${label('Please enter the verification code sent to')} `;
const afterEmail = ` ${label('below. If you haven’t received the code, tap Send Code.')}`;

interface PresenterProps {
  email?: string;
  /**
   * Undefined means that there is no error; any other value puts the field in its error state.
   */
  inputErrorMessage?: string;
  onVerify: (code: string) => void;
  onResend: () => void;
  onChangedValue: (code: string) => void;
}

export function Presenter({ email, inputErrorMessage, onVerify, onResend, onChangedValue }: PresenterProps) {
  // Verify stays disabled below six characters: '12345' can't be sent, '123456' can.
  const [code, setCode] = useState('');
  return (
    <View style={styles.column}>
      <Title2 accessibilityRole="header">{localize('TITLE')('Confirm your email address')}</Title2>
      <Body style={styles.paragraph}>
        {beforeEmail}
        <Text style={styles.email}>{email}</Text>
        {afterEmail}
      </Body>
      <PinInput
        label={label('Verification code')}
        placeholder="000000"
        value={code}
        showError={inputErrorMessage !== undefined}
        errorMessage={inputErrorMessage}
        onChangeValue={(text) => {
          // Lets the parent drop its message, so that an old refusal doesn't stand under a new
          // code.
          onChangedValue(text);
          setCode(text);
        }}
      />
      <DarkButton
        testID="verify-button"
        title={button('Verify')}
        disabled={code.length < 6}
        onPress={() => onVerify(code)}
      />
      <DarkButton secondary testID="resend-button" title={button('Send Code')} onPress={onResend} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { padding: 24 },
  paragraph: { marginTop: 12, marginBottom: 24 },
  email: { textDecorationLine: 'underline' },
});
