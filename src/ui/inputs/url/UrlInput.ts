/*
 * Configures the generic input for web addresses, with a URL keyboard, no automatic capitals, and
 * texts localized once, when the module loads.
 */
import { localize } from '@/localization/localize';
import { genericInput } from '../genericInput';
import { validateWebUrl } from './webUrl';

const label = localize('LABEL');

export const UrlInput = genericInput({
  textInputProps: { keyboardType: 'url', autoCapitalize: 'none' },
  defaultLabel: label('URL'),
  defaultPlaceholder: label('Enter a URL'),
  defaultValidate: validateWebUrl,
  defaultErrorMessage: label('Please enter a valid URL'),
});
