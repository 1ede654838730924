/*
 * Asks for a mobile number twice and registers the phone with it. The form hands both entries to
 * submit, which compares them, shows the loading overlay while registerForTradeIn runs, and then
 * puts a returned failure into an alert. After a success there is nothing left to do here, as the
 * app has been sent on to the trade-in by then.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { systemAlert } from '@/platform/systemAlert';
import { AccessibleView } from '@/ui/accessibility/AccessibleView';
import { Alert } from '@/ui/alerts/Alert';
import { makeForm } from '@/ui/forms/makeForm';
import { FlexContainer } from '@/ui/forms/RegistrationFormStyles';
import { HEIGHT } from '@/ui/header/headerOptions';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { noConnection, serverError, unavailable } from '../parts/alerts';
import { FaqLink } from './FaqLink';
import { type RegistrationFailure, registerForTradeIn } from './registerForTradeIn';

const label = localize('LABEL');
const { faqUrl } = whiteLabelConfiguration;

const errorMessage = label('Not a valid mobile number.');

/**
 * Made once, outside the component: a form made during a render would be a new component type each
 * time, and React would mount it afresh and lose what was typed. The FAQ link is left out for a
 * tenant without such a page.
 */
const Form = makeForm<undefined>({
  title: label('What’s your mobile number?'),
  prompt: label(
    'To be eligible for trade-in, you’ll need an active Brelvin mobile service on a post-paid plan. \n \nYour trade-in credit will be applied to this nominated Brelvin mobile account.\n',
  ),
  inputs: [
    { type: 'PhoneNumberInput', label: label('Mobile Number'), errorMessage },
    { type: 'PhoneNumberInput', label: label('Confirm Your Mobile Number'), errorMessage },
  ],
  consentText: faqUrl ? <FaqLink url={faqUrl} /> : undefined,
  primaryButtonTitle: localize('BUTTON')('Submit'),
  showPrimaryButtonLoadingIndicator: true,
});

/**
 * Typed as a Record, so that a new kind of failure doesn't compile until it has its text.
 */
const failureTexts: Record<RegistrationFailure, { title: string; body: string }> = {
  unavailable,
  noConnection,
  serverError,
};

/** Registers the phone by the number of the account that gets the credit. */
export function TradeInRegistration() {
  // The top inset is part of the keyboard offset: with an inset of 47 it is HEIGHT + 67 on iOS and
  // HEIGHT + 47 elsewhere.
  const { top } = useSafeAreaInsets();
  const [working, setWorking] = useState(false);
  // Kept apart from the visibility, so the text stays in place while the alert goes. The first
  // value is never shown, because submit sets the failure before it shows the alert.
  const [failure, setFailure] = useState<RegistrationFailure>('serverError');
  const [isFailureShown, setFailureShown] = useState(false);

  const submit = async (phoneNumber: string, confirmation: string) => {
    // Compared before any request, so 2025550143 confirmed as 2025550144 registers nothing.
    if (phoneNumber !== confirmation) {
      showMismatch();
      return;
    }
    setWorking(true);
    const outcome = await registerForTradeIn(phoneNumber);
    // A failed registration comes back as an outcome and isn't thrown, so the overlay goes away
    // then too.
    setWorking(false);
    if (!outcome) return;
    setFailure(outcome);
    setFailureShown(true);
  };

  return (
    <AccessibleView
      useKeyboardAvoiding
      behavior="padding"
      keyboardVerticalOffset={HEIGHT + top + (isIOS ? 20 : 0)}
      style={styles.screen}
    >
      <FlexContainer>
        <Form onContinue={submit} working={working} secondaryWorking={false} helpers={undefined} />
      </FlexContainer>
      <LoadingOverlay visible={working} />
      <Alert
        isVisible={isFailureShown}
        setIsVisible={setFailureShown}
        {...failureTexts[failure]}
        hideExitButton
        primaryButtonText={localize('BUTTON')('Got It')}
        onPressPrimaryButton={() => setFailureShown(false)}
      />
    </AccessibleView>
  );
}

const showMismatch = () =>
  systemAlert.alert(
    label("The mobile number didn't match"),
    label('Please ensure that the mobile number and the confirmed mobile number match.'),
    [{ text: 'cancel', style: 'cancel' }],
    { cancelable: true },
  );

const styles = StyleSheet.create({ screen: { flex: 1 } });
