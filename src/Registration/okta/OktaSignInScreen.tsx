/*
 * Signs a known user in again with an email that can't be edited and a newly typed password. The
 * form hands both to the submission, which looks up the carrier's prefix and calls signIn. Success
 * isn't taken from that call's result: it arrives through the onSignInSuccess subscription, which
 * runs the callback from the route's parameters. Failures come back as a message for the form.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { codeForError } from '@/services/account/authErrors';
import { signInPrompt } from '@/services/account/signInPrompt';
import { analytics } from '@/services/analytics/analytics';
import { getCarrier } from '@/services/carrier';
import { useSubscription } from '@/services/helpers/useSubscription';
import { type AppNavigation, useAppNavigation } from '@/services/navigation/useAppNavigation';
import { oktaAuthFailedCode, onSignInSuccess, signIn } from '@/services/okta';
import { makeForm } from '@/ui/forms/makeForm';
import { prePopulateFields } from '@/ui/forms/prePopulateFields';
import { Container, FlexContainer } from '@/ui/forms/RegistrationFormStyles';
import { useSubmission } from '@/ui/forms/useSubmission';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { passwordOfAccount } from '../account/AccountForm';
import { PasswordResetInitiated } from '../account/passwordResetEvents';
import { AccountDifferenceDisclaimer } from '../notices/AccountDifferenceDisclaimer';
import { InformationCollectionDisclosure } from '../notices/InformationCollectionDisclosure';

const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * What the form hands to its button handlers, such as openPasswordPage; the screen supplies it
 * through the helpers prop.
 */
interface Helpers extends Pick<ScreenProps<'OktaSignInScreen'>, 'route'> {
  navigation: AppNavigation;
}

async function openPasswordPage({ navigation }: Helpers): Promise<void> {
  analytics.trackEvent(PasswordResetInitiated());
  const { appBrandingKey } = await getCarrier();
  navigation.navigate('ForgotPasswordWebView', { appBrandingKey });
}

/**
 * Built once at module level, so the component keeps its identity between renders; made inside the
 * screen, it would be remounted on each render and lose the typed password.
 */
const SignInForm = makeForm<Helpers>({
  title: label('Welcome back!'),
  prompt: signInPrompt,
  inputs: [{ type: 'EmailInput', label: label('Email'), editable: false }, passwordOfAccount],
  extraButtons: [{ title: button('Forgot Password'), onPress: openPasswordPage }],
  preFillEffect: prePopulateFields,
  disclaimer: <AccountDifferenceDisclaimer />,
  consentText: <InformationCollectionDisclosure buttonText={button('Continue')} disclosureType="SIGN_IN" />,
});

/** Asks a known user for the password again when the identity provider's tokens can't be refreshed. */
export function OktaSignInScreen({ route }: ScreenProps<'OktaSignInScreen'>) {
  const { onSuccess } = route.params;
  const navigation = useAppNavigation();
  // Serves as the form's key: going from 0 to 1 makes React discard the old form and mount an
  // empty one.
  const [refusals, setRefusals] = useState(0);

  // The parameter signIn is the event's payload and hides the imported function of that name.
  // Without an onSuccess in the route nothing happens here.
  useSubscription(onSignInSuccess, (signIn) => onSuccess?.(signIn, navigation));

  const [submit, working, errorMessage] = useSubmission(
    async (email: string, password: string) => {
      const { oktaPrefix } = await getCarrier();
      await signIn({ username: email, password, prefix: oktaPrefix });
    },
    (error) => {
      // Any other error, such as a lost connection, leaves the count and so the form untouched,
      // and the typed password can be submitted again.
      if (codeForError(error) !== oktaAuthFailedCode) return label('An error has occurred, please try again');
      setRefusals((count) => count + 1);
      return label('Invalid email or password');
    },
  );

  return (
    <Container>
      <FlexContainer>
        {/* A refused password is typed anew. */}
        <SignInForm
          key={refusals}
          onContinue={submit}
          working={working}
          secondaryWorking={false}
          errorMessage={errorMessage}
          helpers={{ navigation, route }}
        />
      </FlexContainer>
      <LoadingOverlay visible={working} />
    </Container>
  );
}
