import type { Asynchronous, Methods } from '../native/asynchronous';
import { isDrawn } from './draw';

const failures = new Map<string, unknown[]>();

/** How slow the phone is; tests don't wait for it. */
export const pace = { factor: isDrawn ? 1 : 0 };

export const time = (milliseconds: number): Promise<void> =>
  milliseconds * pace.factor > 0
    ? new Promise((resolve) => setTimeout(resolve, milliseconds * pace.factor))
    : Promise.resolve();

/** The next call of this name, such as "RNConsent.consentsMissing", ends with the error. */
export function failNext(call: string, error: unknown): void {
  failures.set(call, [...(failures.get(call) ?? []), error]);
}

export const forgetFailures = (): void => failures.clear();

/** Lets plain functions answer as a native module does: later, and with a failure when one was prepared. */
export function standIn<Module extends Methods>(
  name: string,
  methods: Module,
  milliseconds = 0,
): Asynchronous<Module> {
  const answer =
    (method: string) =>
    async (...input: unknown[]) => {
      await time(milliseconds);
      const prepared = failures.get(`${name}.${method}`);
      if (prepared?.length) throw prepared.shift();
      return methods[method]?.(...input);
    };
  return Object.fromEntries(
    Object.keys(methods).map((method) => [method, answer(method)]),
  ) as unknown as Asynchronous<Module>;
}
