/*
 * Builds the invoice number field from the generic input, with a numeric keyboard and the shared
 * check for required input.
 */
import { genericInput } from '@/ui/inputs/genericInput';
import { defaultValidation, requiredText } from './requiredInput';

interface InvoiceNumberInputProps {
  title: string;
  value: string;
  placeholder: string;
  onChangeValue: (value: string) => void;
}

/**
 * Made once, outside the component: a new component type at each render would remount the field
 * and cost it the focus.
 */
const NumberField = genericInput({
  textInputProps: { keyboardType: 'numeric' },
  defaultValidate: defaultValidation,
  defaultErrorMessage: requiredText,
});

export const InvoiceNumberInput = ({ title, ...input }: InvoiceNumberInputProps) => (
  <NumberField {...input} label={title} testID="invoice-number" />
);
