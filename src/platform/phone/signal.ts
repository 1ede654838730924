import { emitter, type Signal } from '../native/emitter';

export type { Listener, Signal } from '../native/emitter';

const all = new Set<() => void>();

/** An event of the simulated phone. On a new phone nothing listens to it. */
export function signal<Value>(): Signal<Value> {
  const { dropListeners, ...event } = emitter<Value>();
  all.add(dropListeners);
  return event;
}

export function dropAllListeners(): void {
  for (const dropListeners of all) dropListeners();
}
