/*
 * Keeps background tasks by name in a map so that `controls.run` can start one by hand.
 * Registration is skipped off Android, so there a run finds no task and throws.
 */
import { isAndroid } from '../operatingSystem';
import { untilRestart } from '../phone/reset';

const registered = untilRestart(() => ({ tasks: new Map<string, (input: never) => Promise<unknown>>() }));

export function registerBackgroundTask<Input>(name: string, task: (input: Input) => Promise<unknown>): void {
  if (isAndroid) registered.tasks.set(name, task);
}

export const backgroundTaskNamed = <Input>(name: string) =>
  registered.tasks.get(name) as ((input: Input) => Promise<unknown>) | undefined;

export const controls = {
  /** As Android does, without a screen. */
  async run(name: string, input?: unknown): Promise<void> {
    // Awaited, so a rejecting task rejects the caller too.
    const task = registered.tasks.get(name);
    if (!task) throw new Error(`The app has no background task "${name}"`);
    await task(input as never);
  },
};
