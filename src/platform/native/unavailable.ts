// The members of a facility that nothing serves in this build. Its constants are written as plain values.

class UnavailableError extends Error {
  constructor(readonly facility: string) {
    super(`${facility} is not available in this build of the app`);
    this.name = 'UnavailableError';
  }
}

/** An action: it must never seem to have worked. */
export const rejects = (facility: string) => (): Promise<never> =>
  Promise.reject(new UnavailableError(facility));

/** A question, with its way to say "none": false, null, an empty list. */
export const answers =
  <Answer>(none: Answer) =>
  (): Promise<Answer> =>
    Promise.resolve(none);

/** Clean-up and telemetry. */
export const doesNothing = (): Promise<void> => Promise.resolve();

/** A subscription to events that never come; it returns its end. */
export const neverTells = () => (): void => undefined;
