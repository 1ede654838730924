/*
 * Builds an e-mail input without automatic capitals. `defaultValidation` trims before it judges,
 * so spaces around an address do not make it invalid.
 */
import { localize } from '@/localization/localize';
import { genericInput } from '../genericInput';
import { defaultValidation } from './emailValidation';

const label = localize('LABEL');

export const EmailInput = genericInput({
  textInputProps: { keyboardType: 'email-address', autoCapitalize: 'none' },
  defaultLabel: label('Email'),
  defaultPlaceholder: label('Enter Email'),
  defaultValidate: defaultValidation,
  defaultErrorMessage: label('Please enter the email in a valid format.'),
});
