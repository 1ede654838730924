import { type DeviceCommandMessage, handleDeviceCommandMessage } from './commands/deviceCommands';

/**
 * Runs the command of a push message for which Android has started the app without a screen. A lost phone must be
 * locked whatever else is missing, so nothing is checked here; the system hears of a failure.
 */
export const FirebaseBackgroundMessageTask = (message: { data: DeviceCommandMessage }): Promise<boolean> =>
  handleDeviceCommandMessage(message.data);
