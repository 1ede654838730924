/*
 * Makes the phone number input, whose placeholder follows the device's country code, read once
 * while the module loads.
 */
import { localization } from '@/localization/deviceLocalization';
import { localize } from '@/localization/localize';
import { genericInput } from '../genericInput';
import { getPlaceholder, validatePhoneNumber } from './phoneNumber';

export const PhoneNumberInput = genericInput({
  textInputProps: { keyboardType: 'phone-pad' },
  defaultLabel: localize('LABEL')('Phone Number'),
  defaultPlaceholder: getPlaceholder(localization.countryCode),
  // The wrapper passes on the number alone; the field also hands its validator the form's fields
  // and `confirmPassword`.
  defaultValidate: (phoneNumber) => validatePhoneNumber(phoneNumber),
  defaultErrorMessage: localize('LABEL')('Please enter the phone number in a valid format.'),
});
