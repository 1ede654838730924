import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { GenericInputProps } from '../inputs/genericInput';
import type { InputType } from '../inputs/inputTable';

/** One field. What is absent is as the input has it. */
export interface FormInputDescriptor {
  type: InputType;
  label?: string;
  placeholder?: string;
  hint?: string;
  hintComponent?: GenericInputProps['hintComponent'];
  validation?: GenericInputProps['validate'];
  editable?: boolean;
  errorMessage?: string;
  confirmPassword?: GenericInputProps['confirmPassword'];
}

type SetValue = (value: string) => void;

export interface FormConfig<Helpers> {
  topImageSVGElement?: ReactElement;
  title: string;
  prompt: string;
  /** In their order; a bare type is an input as it comes. */
  inputs: readonly (InputType | FormInputDescriptor)[];
  primaryButtonTitle?: string;
  secondaryButton?: { title: string };
  extraButtons?: readonly {
    title: string;
    type?: 'text';
    onPress: (helpers: Helpers, ...values: string[]) => void;
  }[];
  /** Fills fields when the form appears, through one setter for each; the answer cleans up after it. */
  // biome-ignore lint/suspicious/noConfusingVoidType: as the function of an effect
  preFillEffect?: (helpers: Helpers, ...setters: SetValue[]) => void | (() => void);
  /** Stands between the prompt and the first field. */
  disclaimer?: ReactElement;
  /** Stands under the last field. */
  consentText?: ReactElement;
  showPrimaryButtonLoadingIndicator?: boolean;
}

export interface FormContentProps<Helpers> {
  style?: StyleProp<ViewStyle>;
  /** Gets one text for each field, in their order. */
  onContinue: (...values: string[]) => void;
  onSecondary?: (...values: string[]) => void;
  working: boolean;
  secondaryWorking: boolean;
  errorMessage?: string;
  helpers: Helpers;
}
