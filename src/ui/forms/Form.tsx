import { createContext, type PropsWithChildren, useCallback, useContext, useMemo, useState } from 'react';
import { ignore } from '@/services/helpers/ignore';
import type { FormFieldState, FormFields } from '../inputs/formFieldState';

interface FormState {
  /** Of the fields that are shown, in no order that matters. */
  fields: FormFields;
  numFields: number;
  setField: (name: string, change: Partial<FormFieldState>) => void;
  onFieldMount: () => void;
  onFieldUnmount: (name: string) => void;
}

export const FormContext = createContext<FormState>({
  fields: {},
  numFields: 0,
  setField: ignore,
  onFieldMount: ignore,
  onFieldUnmount: ignore,
});

/** Keeps what the fields inside it hold, for the buttons inside it. */
export function Form({ children }: PropsWithChildren) {
  const [fields, setFields] = useState<FormFields>({});
  const [numFields, setNumFields] = useState(0);

  const setField = useCallback(
    (name: string, change: Partial<FormFieldState>) =>
      setFields((before) => ({ ...before, [name]: { ...before[name], ...change } })),
    [],
  );
  const onFieldMount = useCallback(() => setNumFields((count) => count + 1), []);
  const onFieldUnmount = useCallback((name: string) => {
    setNumFields((count) => count - 1);
    setFields(({ [name]: _, ...others }) => others);
  }, []);

  const state = useMemo(
    () => ({ fields, numFields, setField, onFieldMount, onFieldUnmount }),
    [fields, numFields, setField, onFieldMount, onFieldUnmount],
  );
  return <FormContext value={state}>{children}</FormContext>;
}

/** Answers whether the form can be sent. Fields that stand in the way show their error from then on. */
export function useSubmitGate(): () => boolean {
  const { fields, numFields, setField } = useContext(FormContext);
  return () => {
    const names = Object.keys(fields);
    const invalid = names.filter((name) => !fields[name]?.valid);
    for (const name of invalid) setField(name, { showError: true });
    return invalid.length === 0 && names.length >= numFields;
  };
}
