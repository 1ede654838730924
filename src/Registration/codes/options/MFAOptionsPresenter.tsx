/*
 * Lays out the choice between e-mail and text message, the legal links and the button that sends
 * the code. It keeps no state: the chosen method, the contacts, the error and the sending state
 * come in as props, and each press goes back out through a callback. A new choice therefore shows
 * once the caller passes a new `sendMethod`.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { MfaVerificationCode } from '@/config/schemaEnums';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { BottomView, ErrorText, FlexContainer, Title } from '@/ui/forms/RegistrationFormStyles';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { RadioButtonOption } from './RadioButtonOption';

interface PresenterProps {
  /**
   * Both radio buttons compare themselves with this one value, so they can't be selected together.
   */
  sendMethod: MfaVerificationCode;
  /** Masked, as the gateway sends them. */
  email?: string;
  /**
   * When a contact is missing or empty, its option stays in view but is disabled.
   */
  lineNumber?: string;
  onEmailPressed: () => void;
  onTextPressed: () => void;
  onPressTermsLink: () => void;
  onPressPrivacyLink: () => void;
  onContinue: () => void;
  /**
   * Drives the button's loading state and the overlay together.
   */
  isSending: boolean;
  errorMessage?: string;
}

export function Presenter({
  sendMethod,
  email,
  lineNumber,
  onEmailPressed,
  onTextPressed,
  onPressTermsLink,
  onPressPrivacyLink,
  onContinue,
  isSending,
  errorMessage,
}: PresenterProps) {
  const { primary } = useTheme().colors;
  const label = localize('LABEL');
  // The spaces are added here because the link before it is trimmed. The trimming keeps the
  // underline from running on under a blank, and the parts read 'Terms of Service', ' and ',
  // 'Privacy Policy.'.
  const and = ` ${label('and')} `;
  // The colour comes from the theme and is known only while rendering, so it can't be part of the
  // style sheet below.
  const link = [styles.link, { color: primary }];
  // The legal sentence is one text with the links nested in it, so that it wraps as a single
  // paragraph. Labels are looked up with their trailing blanks, and the one for the terms is
  // trimmed after the lookup.
  return (
    <FlexContainer>
      <Title style={styles.title}>{localize('TITLE')('How would you like to verify your account?')}</Title>
      <Body style={styles.centred}>{label('We need to confirm that you are the account holder.')}</Body>
      <View accessibilityRole="radiogroup" style={styles.options}>
        <RadioButtonOption
          isSelected={sendMethod === 'EMAIL'}
          onPressRadioButtonOption={onEmailPressed}
          optionPrimaryBodyText={label('Send verification code via email to ')}
          optionSecondaryBodyText={email}
          disabled={!email}
        />
        <RadioButtonOption
          isSelected={sendMethod === 'SMS'}
          onPressRadioButtonOption={onTextPressed}
          optionPrimaryBodyText={label('Send verification code via text to ')}
          optionSecondaryBodyText={lineNumber}
          disabled={!lineNumber}
        />
      </View>
      <Body>
        {label('Mobile messaging or data rates may apply. Please see ')}
        <Text accessibilityRole="link" onPress={onPressTermsLink} style={link}>
          {label('Terms of Service ').trimEnd()}
        </Text>
        {and}
        <Text accessibilityRole="link" onPress={onPressPrivacyLink} style={link}>
          {label('Privacy Policy.')}
        </Text>
      </Body>
      <ErrorText>{errorMessage}</ErrorText>
      <BottomView>
        <DarkButton title={localize('BUTTON')('Send Code')} onPress={onContinue} isLoading={isSending} />
      </BottomView>
      <LoadingOverlay visible={isSending} />
    </FlexContainer>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 24, textAlign: 'center' },
  centred: { textAlign: 'center', marginHorizontal: 16 },
  options: { gap: 12, marginVertical: 24 },
  link: { textDecorationLine: 'underline' },
});
