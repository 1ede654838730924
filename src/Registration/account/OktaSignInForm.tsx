/*
 * Describes a sign-in form for AccountForm that also carries a first and last name it neither
 * shows nor sends. Names typed at registration arrive as route params, wait in hidden fields and
 * go back when the user returns there. The hidden fields come first, so the positions match
 * fieldNames.
 */
import { localize } from '@/localization/localize';
import { signInOkta } from '@/services/account/signInOkta';
import { signInPrompt } from '@/services/account/signInPrompt';
import { getCarrier } from '@/services/carrier';
import { AccountDifferenceDisclaimer } from '../notices/AccountDifferenceDisclaimer';
import { AccountForm, type AccountFormKind, lockedPhoneNumber, passwordOfAccount } from './AccountForm';
import type { AuthFormProps } from './authForm';
import { startPasswordReset } from './startPasswordReset';

const button = localize('BUTTON');

/** Fills the unseen field of a name that nobody has typed: an empty field would hold up the form. */
const NO_NAME = '*';
/**
 * Undoes the filler on the way out: '*' becomes '', which AccountForm doesn't prefill, so the
 * registration form shows an empty name; 'Mia' passes unchanged.
 */
const nameOf = (value?: string) => (value === NO_NAME ? '' : value);

const kind: AccountFormKind = {
  testID: 'OktaSignInForm',
  title: localize('LABEL')('Welcome back!'),
  prompt: signInPrompt,
  disclaimer: <AccountDifferenceDisclaimer />,
  disclosureType: 'SIGN_IN',
  primaryButtonTitle: button('Continue'),
  // The names are on their way between two visits to the registration form.
  fieldNames: ['firstName', 'lastName', 'email', 'password', 'phoneNumber'],
  startValues: { firstName: NO_NAME, lastName: NO_NAME },
  // Each hidden input takes up a position: without them the email would be read as firstName.
  inputs: (phoneNumber) => [
    'HiddenInput',
    'HiddenInput',
    'EmailInput',
    passwordOfAccount,
    lockedPhoneNumber(phoneNumber),
  ],
  extraButtons: [
    {
      title: button("I Don't Have An Account"),
      // The names are taken out of the values first, so that a filler can't reach the registration
      // form through the spread.
      onPress: ({ navigation, route }, { firstName, lastName, ...values }) =>
        navigation.replace('Registration', {
          ...values,
          firstName: nameOf(firstName),
          lastName: nameOf(lastName),
          onSuccessAction: route.params?.onSuccessAction,
        }),
    },
    {
      title: button('Forgot Password'),
      onPress: async ({ navigation }) => {
        // The carrier is read at the press, not when the form is built. A carrier without
        // passwordReset, or with another flowType, gets 'PWResetIntro'.
        const { passwordReset } = await getCarrier();
        const isUpdated = passwordReset?.flowType === 'updated';
        await startPasswordReset(
          navigation,
          isUpdated ? 'PasswordResetEmailSubmissionScreen' : 'PWResetIntro',
        );
      },
    },
  ],
  // Both names are dropped here, so '*' is never sent.
  submit: ({ email, password, phoneNumber }) => signInOkta(email, password, phoneNumber),
};

/** Signs in at the identity provider. */
export const OktaSignInForm = (form: AuthFormProps) => <AccountForm {...form} kind={kind} />;
