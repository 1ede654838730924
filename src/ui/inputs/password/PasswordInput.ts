/*
 * Makes two password inputs from one set of settings; they differ only in the component that draws
 * the line below the field.
 */
import { localize } from '@/localization/localize';
import { type GenericInputConfig, genericInput } from '../genericInput';
import { PasswordHintText } from './PasswordHintText';
import { allValid } from './passwordRules';

const label = localize('LABEL');

/**
 * `allValid` also needs the form's `fields`: without an e-mail address among them, no password is
 * valid.
 */
const password: GenericInputConfig = {
  textInputProps: { autoCapitalize: 'none', isPasswordInput: true },
  defaultLabel: label('Password'),
  defaultPlaceholder: label('Enter Password'),
  defaultValidate: allValid,
  defaultErrorMessage: label('Invalid password.'),
};

/** Lists its rules while it is filled in. */
export const PasswordInput = genericInput({ ...password, defaultHintComponent: PasswordHintText });

export const PasswordInputWithoutHint = genericInput(password);
