/*
 * Describes a registration form as data and hands it to AccountForm, which draws the fields, names
 * their texts and runs the submission. A text finds its name by position alone, so fieldNames and
 * the list from inputs must keep the same order and length.
 */
import { localize } from '@/localization/localize';
import { registerOkta } from '@/services/account/registerOkta';
import { BottomText } from '@/ui/inputs/field/BottomText';
import { allValid } from '@/ui/inputs/password/passwordRules';
import { AccountForm, type AccountFormKind, registrationPrompt } from './AccountForm';
import type { AuthFormProps } from './authForm';

const label = localize('LABEL');
const button = localize('BUTTON');

const kind: AccountFormKind = {
  testID: 'OktaRegistrationForm',
  title: label("Let's get started!"),
  prompt: registrationPrompt,
  disclosureType: 'REGISTER',
  primaryButtonTitle: button('Create Account'),
  fieldNames: ['firstName', 'lastName', 'email', 'password', 'phoneNumber'],
  // The phone number is locked when the route brings one and the install is registered. With
  // '2025550150' and no registered install the field stays open, so a number that was refused can
  // be corrected.
  inputs: (phoneNumber, isInstallRegistered) => [
    {
      type: 'GenericInput',
      label: label('First Name'),
      placeholder: label('Enter First Name'),
      hintComponent: BottomText,
    },
    {
      type: 'GenericInput',
      label: label('Last Name'),
      placeholder: label('Enter Last Name'),
      hintComponent: BottomText,
    },
    'EmailInput',
    {
      type: 'PasswordInput',
      label: label('Password'),
      placeholder: label('Create a Password'),
      validation: allValid,
    },
    { type: 'PhoneNumberInput', editable: !phoneNumber || !isInstallRegistered },
  ],
  extraButtons: [
    {
      title: button('I Have An Account'),
      // The new route gets nothing from the old one by itself, so onSuccessAction is handed on
      // beside the typed values.
      onPress: ({ navigation, route }, values) =>
        navigation.replace('SignIn', { ...values, onSuccessAction: route.params?.onSuccessAction }),
    },
  ],
  // The service takes the number as lineNumber.
  submit: ({ phoneNumber, ...account }) => registerOkta({ ...account, lineNumber: phoneNumber }),
};

/** Creates an account at the identity provider. */
export const OktaRegistrationForm = (form: AuthFormProps) => <AccountForm {...form} kind={kind} />;
