import { AppRegistry } from 'react-native';
import { isAndroid } from '../operatingSystem';

type Task<Input> = (input: Input) => Promise<unknown>;

const tasks = new Map<string, Task<never>>();

/** For a facility that Android wakes in a way of its own. */
export const backgroundTaskNamed = <Input>(name: string) => tasks.get(name) as Task<Input> | undefined;

/** Work for which Android starts the app without a screen; it may take until the task's promise settles. */
export function registerBackgroundTask<Input>(name: string, task: Task<Input>): void {
  if (!isAndroid) return;
  tasks.set(name, task);
  AppRegistry.registerHeadlessTask(name, () => async (input: Input) => void (await task(input)));
}
