const resets: (() => void)[] = [];

/** Runs whenever a test takes a new phone. What `remember`, `untilRestart` and `signal` hold needs none. */
export const onReset = (reset: () => void): void => void resets.push(reset);

/** State that a restart of the app loses, such as a started SDK. A new phone has it as at first. */
export function untilRestart<State extends object>(initial: () => State): State {
  const state = initial();
  onReset(() => {
    for (const name of Object.keys(state)) Reflect.deleteProperty(state, name);
    Object.assign(state, initial());
  });
  return state;
}

export function resetAll(): void {
  for (const reset of resets) reset();
}
