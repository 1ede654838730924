/*
 * Builds an input for a code of six characters, with a number pad.
 */
import { localize } from '@/localization/localize';
import { genericInput } from './genericInput';

const label = localize('LABEL');

export const PinInput = genericInput({
  textInputProps: { keyboardType: 'number-pad', maxLength: 6 },
  defaultLabel: label('PIN'),
  defaultPlaceholder: label('Enter code'),
  // Counts characters and does not look at which they are.
  defaultValidate: (pin) => pin.length === 6,
  defaultErrorMessage: label('Needs to be 6 characters.'),
});
