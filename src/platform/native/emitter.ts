export type Listener<Value> = (value: Value) => void;

export interface Signal<Value> {
  emit(value: Value): void;
  /** Returns the end of the subscription. */
  listen(listener: Listener<Value>): () => void;
}

/** A listener that fails doesn't keep the others from hearing the event. */
export function emitter<Value>(): Signal<Value> & { dropListeners(): void } {
  const listeners = new Set<{ listener: Listener<Value> }>();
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
    dropListeners: () => listeners.clear(),
  };
}
