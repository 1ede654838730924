/*
 * Describes a registration form of three fields for AccountForm and sends it through
 * enterServerCore. The inputs follow the order of fieldNames, by which AccountForm names the
 * texts.
 */
import { localize } from '@/localization/localize';
import { AccountForm, type AccountFormKind, lockedPhoneNumber, registrationPrompt } from './AccountForm';
import type { AuthFormProps } from './authForm';
import { enterServerCore } from './enterServerCore';

const label = localize('LABEL');
const button = localize('BUTTON');

const kind: AccountFormKind = {
  testID: 'ServerCoreRegistrationForm',
  title: label("Let's get started!"),
  prompt: registrationPrompt,
  disclosureType: 'REGISTER',
  primaryButtonTitle: button('Create Account'),
  fieldNames: ['email', 'password', 'phoneNumber'],
  // Whether the install is registered plays no part here: a valid number from the route is locked
  // at once, while '202' stays editable.
  inputs: (phoneNumber) => [
    'EmailInput',
    { type: 'PasswordInput', label: label('Password'), placeholder: label('Create a Password') },
    lockedPhoneNumber(phoneNumber),
  ],
  extraButtons: [
    {
      title: button('I Have An Account'),
      // The email and password are those typed; phoneNumber is the one that the route brought.
      onPress: ({ navigation, phoneNumber, route }, { email, password }) =>
        navigation.replace('SignIn', {
          email,
          password,
          phoneNumber,
          onSuccessAction: route.params?.onSuccessAction,
        }),
    },
  ],
  // The mode is all that sets this call apart from the one that signs in.
  submit: (values) => enterServerCore('register', values),
};

/** Creates an account on the product's own server. */
export const ServerCoreRegistrationForm = (form: AuthFormProps) => <AccountForm {...form} kind={kind} />;
