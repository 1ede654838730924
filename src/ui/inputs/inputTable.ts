/*
 * Maps names to input components, so that a form can be described by plain strings.
 */
import { EmailInput } from './email/EmailInput';
import { ImeiInput } from './imei/ImeiInput';
import { ImeiSerialInput } from './imei/ImeiSerialInput';
import { PinInput } from './PinInput';
import { PasswordInput, PasswordInputWithoutHint } from './password/PasswordInput';
import { PhoneNumberInput } from './phone/PhoneNumberInput';
import { GenericInput, HiddenInput } from './plainInputs';
import { UrlInput } from './url/UrlInput';

/** The kinds of input that a form description names. */
export const inputTable = {
  EmailInput,
  GenericInput,
  HiddenInput,
  ImeiInput,
  ImeiSerialInput,
  PasswordInput,
  PasswordInputWithoutHint,
  PhoneNumberInput,
  PinInput,
  UrlInput,
};

/**
 * Follows the keys of the table: a new entry widens the type by itself, and a renamed key breaks
 * descriptions that still use the old name.
 */
export type InputType = keyof typeof inputTable;
