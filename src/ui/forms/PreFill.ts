import { type ContextType, useContext, useEffect, useEffectEvent } from 'react';
import { FormContext } from './Form';

type SetField = ContextType<typeof FormContext>['setField'];

interface PreFillProps {
  /** Called once, when the form appears. The answer runs when the form goes. */
  // biome-ignore lint/suspicious/noConfusingVoidType: as the function of an effect
  onPreFill: (setField: SetField) => void | (() => void);
}

/** Draws nothing, and fills fields of the form around it. */
export function PreFill({ onPreFill }: PreFillProps) {
  const { setField } = useContext(FormContext);
  const fill = useEffectEvent(onPreFill);
  useEffect(() => fill(setField), [setField]);
  return null;
}
