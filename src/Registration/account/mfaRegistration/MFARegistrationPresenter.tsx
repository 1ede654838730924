/*
 * Draws the registration screen on which a customer gives either an email or a phone number. The
 * parent chooses the tab through `mfaType` and handles the outcome of each press; the component
 * itself holds just the two typed texts. A text goes from the visible field into its state and
 * leaves through `onContinue`, and the parent answers with `errorText` and the loading overlay.
 * Carrier settings decide the title and whether the forgot-account link and the support alert are
 * drawn at all.
 */
import Mail from 'lucide-react-native/icons/mail';
import Phone from 'lucide-react-native/icons/phone';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MfaVerificationCode } from '@/config/schemaEnums';
import { localize } from '@/localization/localize';
import { useCarrier } from '@/services/carrier';
import { Touchable } from '@/ui/accessibility/Touchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { SubmitButton } from '@/ui/forms/buttons';
import { Form } from '@/ui/forms/Form';
import { BottomView, Container, ErrorText, FlexContainer, Title } from '@/ui/forms/RegistrationFormStyles';
import { wrapInput } from '@/ui/forms/wrapInput';
import { lineIcon } from '@/ui/icons/icon';
import { EmailInput } from '@/ui/inputs/email/EmailInput';
import { PhoneNumberInput } from '@/ui/inputs/phone/PhoneNumberInput';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { InformationCollectionDisclosure } from '../../notices/InformationCollectionDisclosure';
import { ContactOptionTab } from './ContactOptionTab';
import { SupportAlert } from './SupportAlert';

/**
 * Wrapped once, outside the component. Wrapping during a render would give React a new component
 * type each time, so the field would be remounted and lose its focus while someone types.
 */
const EmailField = wrapInput(EmailInput);
const PhoneNumberField = wrapInput(PhoneNumberInput);
const MailIcon = lineIcon(Mail);
const PhoneIcon = lineIcon(Phone);

interface PresenterProps {
  /**
   * 'EMAIL' selects the email tab; any other value selects the phone tab.
   */
  mfaType: MfaVerificationCode;
  onEmailTabPressed: () => void;
  onPhoneTabPressed: () => void;
  /**
   * Gets the trimmed text of the visible field. A phone number isn't reduced to digits here;
   * `findAccountHolder` does that with `digitsOrText`.
   */
  onContinue: (contact: string) => void;
  onHaveAccountButtonPressed: () => void;
  onForgotTextPressed: () => void;
  /**
   * Goes to `SupportAlert`, which uses it to close itself and also calls it just before dialing.
   */
  toggleAccountInfoModal: () => void;
  /**
   * Has an effect only if the carrier has a `supportPhoneNumber`, since the alert isn't mounted
   * without one.
   */
  showForgotAccountInfoModal: boolean;
  showLoadingOverlay: boolean;
  errorText?: string;
}

export function Presenter({
  mfaType,
  onEmailTabPressed,
  onPhoneTabPressed,
  onContinue,
  onHaveAccountButtonPressed,
  onForgotTextPressed,
  toggleAccountInfoModal,
  showForgotAccountInfoModal,
  showLoadingOverlay,
  errorText,
}: PresenterProps) {
  // Each of these may be missing. Without `createAccountText` the title falls back to "Let's get
  // started!", without `forgotAccountText` there is no link, and without `supportPhoneNumber`
  // there is no alert.
  const { createAccountText, forgotAccountText, supportPhoneNumber } = useCarrier().registration;
  const { colors } = useTheme();
  // The two texts are kept apart and above the fields, because changing tabs unmounts one field
  // and mounts the other. Someone who types an email, looks at the phone tab and comes back finds
  // the email still there.
  const [email, setEmail] = useState('');
  const [phoneNumber, setPhoneNumber] = useState('');
  const isEmail = mfaType === 'EMAIL';
  const label = localize('LABEL');
  const button = localize('BUTTON');

  // The submit button picks its value by the same `isEmail` that picks the field, so a text left
  // behind in the hidden tab is never sent.
  return (
    <Container>
      <FlexContainer testID="MFARegistrationForm">
        <Form>
          <Title>
            {createAccountText
              ? label('{{createAccountText}}', { createAccountText })
              : label("Let's get started!")}
          </Title>
          <View style={styles.tabs}>
            <ContactOptionTab
              isSelected={isEmail}
              Icon={MailIcon}
              onPressTab={onEmailTabPressed}
              tabTitle={label('Email')}
              accessibilityLabel={label('Email')}
              accessibilityHint={label(
                'Activate to choose email as the method to recieve your one time code',
              )}
            />
            <ContactOptionTab
              isSelected={!isEmail}
              Icon={PhoneIcon}
              onPressTab={onPhoneTabPressed}
              tabTitle={label('Phone number')}
              accessibilityLabel={label('Phone number')}
              accessibilityHint={label(
                'Activate to choose phone number as the method to recieve your one time code',
              )}
            />
          </View>
          {isEmail ? (
            <EmailField
              name="MFAEmailRegistrationInput"
              value={email}
              onFieldValueChanged={(_, typed) => setEmail(typed.trim())}
            />
          ) : (
            <PhoneNumberField
              name="MFAPhoneRegistrationInput"
              value={phoneNumber}
              onFieldValueChanged={(_, typed) => setPhoneNumber(typed.trim())}
            />
          )}
          {forgotAccountText && (
            <Touchable onPress={onForgotTextPressed}>
              <Body style={{ color: colors.primaryMain }}>
                {label('{{forgotAccountText}}', { forgotAccountText })}
              </Body>
            </Touchable>
          )}
          <ErrorText>{errorText}</ErrorText>
          <BottomView>
            <InformationCollectionDisclosure
              buttonText={button('Continue')}
              disclosureType="REGISTER"
              style={[styles.disclosure, { color: colors.textSecondary }]}
            />
            <SubmitButton
              title={button('Continue')}
              onPress={() => onContinue(isEmail ? email : phoneNumber)}
            />
            <TextButton text={button('I Have An Account')} onPress={onHaveAccountButtonPressed} />
          </BottomView>
        </Form>
      </FlexContainer>
      <LoadingOverlay visible={showLoadingOverlay} />
      {supportPhoneNumber && (
        <SupportAlert
          isVisible={showForgotAccountInfoModal}
          onToggle={toggleAccountInfoModal}
          supportPhoneNumber={supportPhoneNumber}
        />
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', marginVertical: 24 },
  disclosure: { textAlign: 'center' },
});
