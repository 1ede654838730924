/*
 * Keeps a filter's applied and pending values apart, so that toggling has no effect until `apply`.
 * Opening the editor copies the applied values into the pending ones, which drops whatever an
 * earlier, dismissed edit left behind.
 */
import { useState } from 'react';

/** What is applied (`selected`), and what is toggled in the open editor (`pending`). */
export function useFilter<Value>() {
  const [isEditing, setEditing] = useState(false);
  const [selected, setSelected] = useState<readonly Value[]>([]);
  const [pending, setPending] = useState<readonly Value[]>([]);
  // `canApply` looks both ways and ignores order: A, B against B, A is no change, while A against
  // A, B is one.
  return {
    isEditing,
    selected,
    pending,
    selectedCount: selected.length,
    canApply:
      selected.some((value) => !pending.includes(value)) ||
      pending.some((value) => !selected.includes(value)),
    startEditing() {
      setPending(selected);
      setEditing(true);
    },
    stopEditing: () => setEditing(false),
    // Adds without looking for a duplicate, so call it only for a value that isn't pending.
    select: (value: Value) => setPending((values) => [...values, value]),
    deselect: (value: Value) => setPending((values) => values.filter((other) => other !== value)),
    reset: () => setPending([]),
    apply() {
      setSelected(pending);
      setEditing(false);
    },
  };
}
