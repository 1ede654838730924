export type Listener<Value> = (value: Value) => void;

export interface Signal<Value> {
  emit(value: Value): void;
  /** Returns the end of the subscription. */
  listen(listener: Listener<Value>): () => void;
}

const all = new Set<{ clear(): void }>();

/** An event of the phone. A listener that fails doesn't keep the others from hearing it. */
export function signal<Value>(): Signal<Value> {
  const listeners = new Set<{ listener: Listener<Value> }>();
  all.add(listeners);
  return {
    emit(value) {
      for (const { listener } of [...listeners]) {
        try {
          listener(value);
        } catch (error) {
          setTimeout(() => {
            throw error;
          });
        }
      }
    },
    listen(listener) {
      const entry = { listener };
      listeners.add(entry);
      return () => void listeners.delete(entry);
    },
  };
}

export function dropAllListeners(): void {
  for (const listeners of all) listeners.clear();
}
