/*
 * Offers one input for an IMEI, a serial number or either, and picks one of three ready-made
 * fields by `contentType`. `useEagerError` judges the value by the same rule as the chosen field,
 * and its outcome is joined with the caller's `showError`.
 */
import { localize } from '@/localization/localize';
import { type GenericInputConfig, type GenericInputProps, genericInput } from '../genericInput';
import { defaultValidation as defaultImeiValidation, formatImei, parseImei } from './imei';
import { useEagerError } from './useEagerError';

const defaultSerialValidation = (serialNumber: string): boolean => serialNumber.length > 0;
/**
 * Drops blanks inside the number too: "AB 12" is stored as "AB12", and blanks alone become an
 * empty, invalid value.
 */
const parseSerial = (typed: string): string => typed.replace(/\s/g, '');

const title = localize('TITLE');
const defaultErrorMessage = localize('LABEL')('Your IMEI number is invalid.');

const serialNumber: GenericInputConfig = {
  textInputProps: { maxLength: 500 },
  defaultValidate: defaultSerialValidation,
  defaultParse: parseSerial,
  defaultErrorMessage,
};

/**
 * The fields are made once, outside the component; made during a render they would be new
 * component types each time, and React would remount the field and lose its focus.
 */
const ImeiField = genericInput({
  textInputProps: { keyboardType: 'numeric', maxLength: 18 },
  defaultLabel: title('Enter Your IMEI'),
  defaultValidate: defaultImeiValidation,
  defaultFormat: formatImei,
  defaultParse: parseImei,
  defaultErrorMessage,
});
const EitherField = genericInput({
  ...serialNumber,
  defaultLabel: title('Enter Your IMEI Or Serial Number'),
});
const SerialNumberField = genericInput({ ...serialNumber, defaultLabel: title('Enter Your Serial Number') });

interface ImeiSerialInputProps
  extends Pick<
    GenericInputProps,
    'value' | 'onChangeValue' | 'onChangeValidationState' | 'editable' | 'showError' | 'errorMessage'
  > {
  /** "imei", "serial number" for either of the two, anything else for a serial number. */
  contentType: string;
  hintMessaage?: string;
}

/** Shows an error of its own besides the caller's. */
export function ImeiSerialInput({
  value,
  contentType,
  showError = false,
  errorMessage,
  hintMessaage,
  ...change
}: ImeiSerialInputProps) {
  const isImei = contentType === 'imei';
  // This error arises only for an IMEI: a serial number fails just when empty, and an empty value
  // never counts as finished. While it shows, the caller's `errorMessage` is withheld and the
  // field falls back on its default text.
  const own = useEagerError(value, isImei ? defaultImeiValidation : defaultSerialValidation);
  const Field = isImei ? ImeiField : contentType === 'serial number' ? EitherField : SerialNumberField;
  return (
    <Field
      {...change}
      {...own.focus}
      value={value}
      showError={own.showError || showError}
      errorMessage={own.showError ? undefined : errorMessage}
      hintMessage={hintMessaage}
    />
  );
}
