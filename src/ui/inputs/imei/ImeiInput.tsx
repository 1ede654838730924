/*
 * Builds the IMEI field with `genericInput` and joins it to `useEagerError`, which watches the
 * value and the focus to decide when the error shows.
 */
import { localize } from '@/localization/localize';
import { type GenericInputProps, genericInput } from '../genericInput';
import { defaultValidation, formatImei, parseImei } from './imei';
import { useEagerError } from './useEagerError';

/**
 * At most 18 characters fit: 15 digits and the 3 spaces that `formatImei` puts between the groups.
 */
const Field = genericInput({
  textInputProps: { keyboardType: 'numeric', maxLength: 18 },
  defaultLabel: localize('TITLE')('IMEI'),
  defaultPlaceholder: localize('LABEL')('00 000000 000000 0'),
  defaultValidate: defaultValidation,
  defaultFormat: formatImei,
  defaultParse: parseImei,
  defaultErrorMessage: localize('LABEL')('Your IMEI number is invalid.'),
});

type ImeiInputProps = Pick<
  GenericInputProps,
  'value' | 'onChangeValue' | 'onChangeValidationState' | 'editable'
>;

/** Decides by itself when its error shows. */
export function ImeiInput(props: ImeiInputProps) {
  const { showError, focus } = useEagerError(props.value);
  return <Field {...props} {...focus} showError={showError} />;
}
