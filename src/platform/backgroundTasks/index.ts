import { AppRegistry } from 'react-native';
import { isAndroid } from '../operatingSystem';

/** Work for which Android starts the app without a screen; it may take until the task's promise settles. */
export function registerBackgroundTask<Input>(name: string, task: (input: Input) => Promise<unknown>): void {
  if (!isAndroid) return;
  AppRegistry.registerHeadlessTask(name, () => async (input: Input) => void (await task(input)));
}
