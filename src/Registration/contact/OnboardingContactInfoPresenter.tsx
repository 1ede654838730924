/*
 * Shows the e-mail address and mobile number for confirmation and keeps the edited values in its
 * own state. Confirm and Sign In both hand over the same contact, built from that state at each
 * render. Checks and navigation belong to the parent, which answers through errorText and
 * onSignIn.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { CustomerInfoCache } from '@/config/customer';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { TextButton } from '@/ui/buttons/TextButton';
import { SubmitButton } from '@/ui/forms/buttons';
import { Form } from '@/ui/forms/Form';
import {
  BottomView,
  Container,
  ErrorText,
  FlexContainer,
  Prompt,
  Title,
} from '@/ui/forms/RegistrationFormStyles';
import { digitsOrText } from '@/ui/inputs/phone/phoneNumber';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { ContactCard } from './ContactCard';
import { EmailInput, LineNumberInput } from './contactFields';

export interface ConfirmedContact {
  email: string;
  /** Digits only. */
  lineNumber: string;
}

interface PresenterProps {
  /**
   * Gives the starting values and decides between a card and a plain input; later changes to it
   * don't reach the state.
   */
  onFile: Pick<CustomerInfoCache, 'email' | 'lineNumber'>;
  onConfirm: (contact: ConfirmedContact) => Promise<void>;
  /** The e-mail address has changed. */
  onEmailSaved: () => void;
  /**
   * Set by the parent after a failed onConfirm, since the presenter itself shows no reason for a
   * failure.
   */
  errorText?: string;
  /** Given when there is an account to sign in to. */
  onSignIn?: (contact: ConfirmedContact) => void;
}

/**
 * A contact on file gets a card with an edit window, a missing or empty one a plain input. The
 * choice looks at onFile and not at the state: otherwise the first typed character would replace
 * the input with a card in the middle of typing.
 */
export function Presenter({ onFile, onConfirm, onEmailSaved, errorText, onSignIn }: PresenterProps) {
  const [email, setEmail] = useState(onFile.email ?? '');
  const [lineNumber, setLineNumber] = useState(onFile.lineNumber ?? '');
  // The number may hold what the user typed, so it is reduced here for both callbacks: '(202)
  // 555-0177' becomes '2025550177'.
  const contact = { email, lineNumber: digitsOrText(lineNumber) };
  const label = localize('LABEL');
  const title = localize('TITLE');

  // The closure is made anew at each render, so a press sends the contact as last edited.
  const [confirm, isWorking] = useBusyAction(() => onConfirm(contact), ignore);

  return (
    <Container testID="ConfirmOnboardingContactInfo">
      <FlexContainer>
        <Form>
          <Title>{label('Confirm your account information')}</Title>
          <Prompt>
            {label('Review and confirm the contact details for managing your account and receiving updates.')}
          </Prompt>
          {onFile.email ? (
            <ContactCard
              testID="ConfirmEmailCard"
              heading={title('Email Address')}
              editLabel={label('Edit email')}
              modalTitle={label('Edit email')}
              Input={EmailInput}
              value={email}
              onChange={(changed) => {
                // The parent clears its failure on this call. Without it, the message about a
                // taken address and the Sign In button would stay on beside the new address.
                setEmail(changed);
                onEmailSaved();
              }}
            />
          ) : (
            <View testID="EmailInput">
              <EmailInput onEdit={setEmail} />
            </View>
          )}
          {onFile.lineNumber ? (
            <ContactCard
              testID="ConfirmLineNumberCard"
              heading={title('Mobile Number')}
              editLabel={label('Edit phone number')}
              editHint={label('Press to edit your phone number')}
              modalTitle={label('Edit phone number')}
              Input={LineNumberInput}
              value={lineNumber}
              onChange={(changed) => setLineNumber(digitsOrText(changed))}
            />
          ) : (
            <View testID="LineNumberInput">
              <LineNumberInput onEdit={setLineNumber} />
            </View>
          )}
          <ErrorText>{errorText}</ErrorText>
          {onSignIn && <TextButton text={localize('BUTTON')('Sign In')} onPress={() => onSignIn(contact)} />}
          <BottomView>
            <SubmitButton title={localize('BUTTON')('Confirm')} onPress={confirm} isLoading={isWorking} />
          </BottomView>
        </Form>
      </FlexContainer>
      <LoadingOverlay visible={isWorking} />
    </Container>
  );
}
