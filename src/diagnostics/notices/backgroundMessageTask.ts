import type { DeviceCommandMessage } from '../commands/command';
import { handleDeviceCommandMessage } from '../commands/deviceCommands';

/** Runs the command of a push message for which Android has started the app without a screen. */
export const FirebaseBackgroundMessageTask = (message: { data: DeviceCommandMessage }) =>
  handleDeviceCommandMessage(message.data, true);
