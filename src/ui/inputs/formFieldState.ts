/** What a form keeps for each of its fields. */
export interface FormFieldState {
  value: string;
  valid: boolean;
  showError: boolean;
}

/** The fields of a form by name, in the order of the form; a field that nobody touched may be half empty. */
export type FormFields = Record<string, Partial<FormFieldState>>;
