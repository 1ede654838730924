/*
 * Describes a sign-in form of three fields for AccountForm, with ways to registration and to a
 * password reset. The values keep their names from field to route param, so the registration form
 * can prefill from them.
 */
import { localize } from '@/localization/localize';
import { signInPrompt } from '@/services/account/signInPrompt';
import { AccountDifferenceDisclaimer } from '../notices/AccountDifferenceDisclaimer';
import { AccountForm, type AccountFormKind, passwordOfAccount } from './AccountForm';
import type { AuthFormProps } from './authForm';
import { enterServerCore } from './enterServerCore';
import { startPasswordReset } from './startPasswordReset';

const button = localize('BUTTON');

const kind: AccountFormKind = {
  testID: 'ServerCoreSignInForm',
  title: localize('LABEL')('Welcome back!'),
  prompt: signInPrompt,
  disclaimer: <AccountDifferenceDisclaimer />,
  disclosureType: 'SIGN_IN',
  primaryButtonTitle: button('Continue'),
  fieldNames: ['email', 'password', 'phoneNumber'],
  // Takes no arguments: a number from the route fills the field but doesn't lock it.
  inputs: () => ['EmailInput', passwordOfAccount, 'PhoneNumberInput'],
  extraButtons: [
    {
      title: button("I Don't Have An Account"),
      // onSuccessAction isn't among the values and has to be added, or the next form would fall
      // back to 'postOnboarding'.
      onPress: ({ navigation, route }, values) =>
        navigation.replace('Registration', { ...values, onSuccessAction: route.params?.onSuccessAction }),
    },
    {
      title: button('Forgot Password'),
      // Goes to the older reset without asking the carrier for its flowType.
      onPress: ({ navigation }) => startPasswordReset(navigation, 'PWResetIntro'),
    },
  ],
  submit: (values) => enterServerCore('signIn', values),
};

/** Signs in to an account on the product's own server. */
export const ServerCoreSignInForm = (form: AuthFormProps) => <AccountForm {...form} kind={kind} />;
