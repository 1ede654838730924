/*
 * Adapts the shared e-mail and phone inputs to one small set of props, so ContactCard can use
 * either. Each reports the typed text trimmed, which keeps a stray space from making an address
 * look changed.
 */
import { localize } from '@/localization/localize';
import { wrapInput } from '@/ui/forms/wrapInput';
import { EmailInput as EmailKitInput } from '@/ui/inputs/email/EmailInput';
import { PhoneNumberInput } from '@/ui/inputs/phone/PhoneNumberInput';

/**
 * Wrapped once at module level: a wrapper made during render would be a new component type each
 * time, and React would remount the field.
 */
const EmailField = wrapInput(EmailKitInput);
const LineNumberField = wrapInput(PhoneNumberInput);

interface ContactFieldProps {
  defaultValue?: string;
  forceFocus?: boolean;
  /** Gets the text without spaces around it. */
  onEdit: (text: string) => void;
}

export const EmailInput = ({ onEdit, ...field }: ContactFieldProps) => (
  <EmailField
    {...field}
    name="confirmOnboardingEmailInput"
    label={localize('LABEL')('Email')}
    onFieldValueChanged={(_, typed) => onEdit(typed.trim())}
  />
);

export const LineNumberInput = ({ onEdit, ...field }: ContactFieldProps) => (
  <LineNumberField
    {...field}
    name="lineNumberInput"
    label={localize('LABEL')('Mobile Number')}
    onFieldValueChanged={(_, typed) => onEdit(typed.trim())}
  />
);
