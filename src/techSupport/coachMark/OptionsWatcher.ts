import { useEffect } from 'react';
import { useTechSupportOptions } from '../actions/useTechSupportOptions';

/** Tells whether any support is offered. While it is mounted the SDK's events are heard, whichever screen is open. */
export function OptionsWatcher({ onChange }: { onChange: (hasOptions: boolean) => void }) {
  const hasOptions = useTechSupportOptions().options.length > 0;
  useEffect(() => onChange(hasOptions), [hasOptions, onChange]);
  return null;
}
